// Measures the app, on the phones' script and in Chromium, and prints how it does against its goals: npm run bench
import { execFileSync, execSync } from 'node:child_process';
import { chromium } from 'playwright';
import { build, preview } from 'vite';
import { findBrowser } from '../../scripts/browser.mjs';

const RUNS = 15;
const outDir = 'dist/bench';
const MARK = '确认取件';

/** Each subject is built alone, as if there were no other. */
for (const subject of ['App', 'OneRoute', 'LongList']) {
  const pageOf = {
    name: 'bench-page',
    config(config) {
      config.build.rolldownOptions.input = 'dev/bench/index.html';
    },
    transformIndexHtml: { order: 'pre', handler: html => html.replace('SUBJECT', subject) },
  };
  await build({
    logLevel: 'error',
    base: './',
    plugins: [pageOf],
    build: { outDir: `${outDir}/${subject}`, emptyOutDir: true },
  });
}
const server = await preview({
  build: { outDir },
  preview: { port: 0, strictPort: false },
  logLevel: 'error',
});
const address = server.resolvedUrls.local[0];
const launch = (args = []) => chromium.launch({ executablePath: findBrowser(), args });
let browser = await launch();

const median = values => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

/** Runs in the page: notes when a text is first on screen. */
function watchFor(text) {
  const find = () =>
    document.evaluate(`//*[text()="${text}"]`, document, null, XPathResult.FIRST_ORDERED_NODE_TYPE)
      .singleNodeValue;
  const look = () => {
    // The frame that shows it is ready only after this callback.
    if (find()) setTimeout(() => Object.assign(window, { drawn: performance.now() }));
    else requestAnimationFrame(look);
  };
  look();
}

/** Opens a subject and waits until it shows the text. */
async function open(subject, text) {
  const context = await browser.newContext({
    viewport: { width: 375, height: 812 },
    // Phones load their scripts from disk: packing them would cost what no user waits for.
    extraHTTPHeaders: { 'Accept-Encoding': 'identity' },
  });
  const page = await context.newPage();
  page.on('pageerror', error => console.error(error));
  await page.addInitScript(watchFor, text);
  await page.goto(`${address}${subject}/dev/bench/index.html`);
  await page.waitForFunction(() => window.drawn);
  return page;
}

/** From opening the address to the first card on screen. */
async function startUp(subject) {
  const page = await open(subject, MARK);
  const time = await page.evaluate(() => window.drawn);
  await page.context().close();
  return time;
}

/** Two subjects in turns, so that what slows the machine slows both. */
async function compare(subject, against) {
  const pairs = [];
  for (let run = 0; run <= RUNS; run++) {
    pairs.push([await startUp(subject), await startUp(against)]);
  }
  return [0, 1].map(side => median(pairs.slice(1).map(pair => pair[side])));
}

/** What counts is the phones' edition, in an engine that compiles nothing. */
function firstCard() {
  const flags = ['--no-opt', '--no-maglev', '--no-sparkplug', '--no-flush-bytecode'];
  // With enough room for new objects, what earlier runs have left isn't cleared away while a later one is measured.
  flags.push('--min-semi-space-size=256', '--max-semi-space-size=512');
  execSync('npm run bundle');
  const output = execFileSync(process.execPath, [...flags, 'dev/bench/firstCard.mjs'], { encoding: 'utf8' });
  return JSON.parse(output.trim().split('\n').at(-1));
}

const allRoutes = () => compare('App', 'OneRoute');

async function longList() {
  const samples = [];
  for (let run = 0; run < 3; run++) {
    const page = await open('LongList', '第0行');
    const pages = [];
    for (let count = 2; count <= 52; count++) pages.push(await page.evaluate(() => window.addPage()));
    // The neighbours steady what a single drawing says.
    samples.push({
      late: median(pages.slice(-5).map(({ time }) => time)),
      early: median(pages.slice(0, 5).map(({ time }) => time)),
      rows: Math.max(...pages.map(({ rows }) => rows)),
    });
    await page.context().close();
  }
  console.log(`Rows mounted at most: ${Math.max(...samples.map(({ rows }) => rows))}`);
  return [median(samples.map(({ late }) => late)), median(samples.map(({ early }) => early))];
}

async function memory() {
  await browser.close();
  // The engine's compiled code, which grows with use, would hide what the app keeps.
  const flags = '--js-flags=--expose-gc --no-opt --no-maglev --no-sparkplug';
  browser = await launch([flags, '--enable-precise-memory-info']);
  const page = await open('App', MARK);
  const used = async () => {
    await page.evaluate(() => window.gc());
    return (await page.evaluate(() => performance.memory.usedJSHeapSize)) / 2 ** 20;
  };
  const visit = times =>
    page.evaluate(async count => {
      for (let index = 0; index < count; index++) await window.visit('ViewPickUpTaskList');
    }, times);
  await visit(10);
  const early = await used();
  await visit(90);
  const late = await used();
  await page.context().close();
  return [late, early];
}

const rows = [
  ['Script until the first pick-up card on phones, against the bare framework', 'ms', 1.7, firstCard],
  ['Start-up with all routes, against one', 'ms', 1.05, allRoutes],
  ['Drawing the 50th page of a list, against the 2nd', 'ms', 1.2, longList],
  ['Memory after 100 visits of a page, against 10', 'MB', 1.05, memory],
];
const table = [];
for (const [what, unit, goal, measure] of rows) {
  const [value, against] = await measure();
  const ratio = value / against;
  table.push({
    what,
    value: `${value.toFixed(1)} ${unit}`,
    against: `${against.toFixed(1)} ${unit}`,
    ratio: ratio.toFixed(2),
    goal: `≤ ${goal}`,
    met: ratio <= goal ? 'yes' : 'no',
  });
}
console.table(table);
await browser.close();
process.exit();
