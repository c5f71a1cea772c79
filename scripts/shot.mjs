// Writes a picture of a page: npm run shot -- ViewPickUpList [--module DRIVER] [--params JSON] [--os ios] [--out FILE]
// It starts a server of its own; --server http://localhost:5173 uses a running one, which is quicker.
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
    server: { type: 'string' },
  },
});
const [page] = positionals;
const out = values.out ?? `shots/${page ?? values.module}.png`;

async function serve() {
  // Files that others save meanwhile must not reload the page.
  const server = await createServer({
    server: { port: 0, strictPort: false, watch: null, hmr: false },
    logLevel: 'error',
  });
  await server.listen();
  return server.resolvedUrls.local[0];
}

const [address, browser] = await Promise.all([
  values.server ?? serve(),
  chromium.launch({ executablePath: findBrowser() }),
]);
const view = await browser.newPage({
  viewport: { width: Number(values.width), height: 812 },
  deviceScaleFactor: 2,
});
view.on('pageerror', error => console.error(`page error: ${error.stack}`));
view.on('console', message => message.type() === 'error' && console.error(`console: ${message.text()}`));
const query = new URLSearchParams({ module: values.module, params: values.params, os: values.os });
if (page) query.set('page', page);
let requests = 0;
view.on('request', () => requests++);
for (const end of ['requestfinished', 'requestfailed']) view.on(end, () => requests--);
await view.goto(new URL(`app.html?${query}`, address).href);
await view.waitForFunction(() => document.querySelector('.phone-screen')?.textContent);
/** A busy machine also rests between two requests, and the last answer starts transitions. */
async function rest() {
  for (let rests = 0; rests < 3; rests = requests ? 0 : rests + 1) await view.waitForTimeout(300);
}
await rest();
// Some pages turn the phone.
if (await view.evaluate(() => window.hostSimulator.state().landscape)) {
  await view.setViewportSize({ width: 812, height: Number(values.width) });
  await rest();
}
await view.screenshot({ path: out });
console.log(out);
await browser.close();
process.exit();
