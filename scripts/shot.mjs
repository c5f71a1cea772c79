// Writes a picture of a page: npm run shot -- ViewPickUpList [--module DRIVER] [--params JSON] [--out FILE]
import { parseArgs } from 'node:util';
import { chromium } from 'playwright';
import { createServer } from 'vite';
import { findBrowser } from './browser.mjs';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    module: { type: 'string', default: 'DRIVER' },
    params: { type: 'string', default: '{}' },
    os: { type: 'string', default: 'android' },
    out: { type: 'string' },
    width: { type: 'string', default: '375' },
  },
});
const [page] = positionals;
const out = values.out ?? `shots/${page ?? values.module}.png`;

const server = await createServer({ server: { port: 0, strictPort: false }, logLevel: 'error' });
await server.listen();
const browser = await chromium.launch({ executablePath: findBrowser() });
const view = await browser.newPage({
  viewport: { width: Number(values.width), height: 812 },
  deviceScaleFactor: 2,
});
view.on('pageerror', error => console.error(`page error: ${error.stack}`));
view.on('console', message => message.type() === 'error' && console.error(`console: ${message.text()}`));
const query = new URLSearchParams({ module: values.module, params: values.params, os: values.os });
if (page) query.set('page', page);
await view.goto(`${server.resolvedUrls.local[0]}app.html?${query}`, { waitUntil: 'networkidle' });
await view.waitForTimeout(600);
await view.screenshot({ path: out });
await browser.close();
await server.close();
console.log(out);
process.exit();
