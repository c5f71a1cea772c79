// Measures the built app in Chromium and prints how it does against its goals: npm run bench
import { chromium } from 'playwright';
import { build, preview } from 'vite';
import { findBrowser } from '../../scripts/browser.mjs';

const RUNS = 9;
const outDir = 'dist/bench';
const MARK = '确认取件';

await build({
  logLevel: 'error',
  build: { outDir, emptyOutDir: true, rolldownOptions: { input: ['dev/bench/index.html'] } },
});
const server = await preview({
  build: { outDir },
  preview: { port: 0, strictPort: false },
  logLevel: 'error',
});
const address = server.resolvedUrls.local[0];
const browser = await chromium.launch({
  executablePath: findBrowser(),
  args: ['--js-flags=--expose-gc', '--enable-precise-memory-info'],
});

const median = values => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

async function open(subject, query = {}) {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 } });
  const page = await context.newPage();
  page.on('pageerror', error => console.error(error));
  await page.addInitScript(mark => {
    const look = () => {
      const found = document.evaluate(`//*[text()="${mark}"]`, document, null, 9, null).singleNodeValue;
      if (found) window.drawnAt = performance.now();
      else requestAnimationFrame(look);
    };
    look();
  }, MARK);
  await page.goto(`${address}dev/bench/index.html?${new URLSearchParams({ subject, ...query })}`);
  return page;
}

/** From opening the address to the first card on screen. */
async function startUp(subject, query) {
  const page = await open(subject, query);
  await page.waitForFunction(() => window.drawnAt);
  const time = await page.evaluate(() => window.drawnAt);
  await page.context().close();
  return time;
}

/** Two subjects in turns, so that what slows the machine slows both. */
async function compare(measure, against) {
  const pairs = [];
  for (let run = 0; run <= RUNS; run++) pairs.push([await measure(), await against()]);
  const [first, second] = [0, 1].map(side => median(pairs.slice(1).map(pair => pair[side])));
  return [first, second];
}

async function firstCard() {
  const page = await open('app');
  await page.waitForFunction(() => window.drawnAt);
  const views = await page.evaluate(() => document.querySelectorAll('#app *').length);
  await page.context().close();
  const log = await (await fetch(`${address}gateway/log`)).json();
  const { answer } = log.findLast(({ path }) => path.endsWith('getNewCustomerPickUps'));
  await fetch(`${address}gateway/next`, {
    method: 'POST',
    body: JSON.stringify({ path: '/bench', answer, times: 100 }),
  });
  return compare(
    () => startUp('app'),
    () => startUp('bare', { views }),
  );
}

const allRoutes = () =>
  compare(
    () => startUp('app'),
    () => startUp('oneRoute'),
  );

async function longList() {
  const samples = [];
  for (let run = 0; run < 5; run++) {
    const page = await open('list');
    await page.waitForSelector('[data-testid="row"]');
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
  const page = await open('app');
  await page.waitForFunction(() => window.drawnAt);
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
  ['First pick-up card, against the bare framework', 'ms', 1.3, firstCard],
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
