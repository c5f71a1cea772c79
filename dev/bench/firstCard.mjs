// Prints how long the phones' script runs until the first pick-up card shows: the app's, and a bare framework's that
// draws the same. run.mjs starts it in an engine that compiles nothing, as on phones.
import { unstable_buildBundleWithConfig as buildBundle } from '@react-native/community-cli-plugin';
import { mergeConfig } from '@react-native/metro-config';
import { createServer } from 'vite';
import metroConfig, { forPhones } from '../../metro.config.mjs';

const RUNS = 15;
const MARK = '确认取件';

const server = await createServer({
  server: { middlewareMode: true, ws: false, watch: null },
  appType: 'custom',
  logLevel: 'error',
});
const load = file => server.ssrLoadModule(file);
const { createPhone } = await load('/dev/phone/phone.ts');
const { createGateway } = await load('/dev/gateway/index.ts');
const { drivers } = await load('/dev/samples/people.ts');
const { findViews, isInput, textOf } = await load('/dev/phone/views.ts');

const BARE = 'dist/bench/bare.js';
await buildBundle(
  { entryFile: 'dev/bench/Bare.tsx', platform: 'android', ...forPhones, bundleOutput: BARE },
  mergeConfig(metroConfig, { reporter: { update() {} } }),
);

const storage = { userInfo: JSON.stringify(drivers[0]), deviceInfo: '{"platform":"android"}' };

/** What a view is and what it holds, as the bare framework is told. */
function describe(view) {
  const { type, props, children } = view;
  if (type === 'RCTRawText') return props.text;
  if (type === 'RCTImageView') return { kind: 'image', parts: [props.source?.[0]?.uri] };
  if (isInput(view)) return { kind: 'input', parts: [textOf(view)] };
  if (type === 'RNSVGSvgView') return { kind: 'view', parts: [] };
  const kind = /Text$/.test(type) ? 'text' : props.focusable ? 'touchable' : 'view';
  return { kind, parts: children.map(describe) };
}

/** The smallest part of the screen that holds both texts. */
const around = (phone, ...texts) =>
  phone.find(view => texts.every(text => findViews([view], it => textOf(it) === text).length)).at(-1);

/** Answers at once what the gateway has answered before, so that only the script takes time. */
function replay(handle) {
  const answers = new Map();
  return async request => {
    const known = answers.get(request.url) ?? (await (await handle(request)).text());
    answers.set(request.url, known);
    return new Response(known, { headers: { 'Content-Type': 'application/json' } });
  };
}

/** Runs a subject once to learn when its card shows, and gives a function that measures it. */
async function subject(module, answer, bundles) {
  const start = () => {
    const phone = createPhone({ system: 'android', storage: { ...storage }, answer, bundles });
    phone.open(module, { page: 'ViewPickUpList' });
    return phone;
  };
  const first = start();
  const begin = first.now();
  await first.see(MARK);
  const shown = first.now() - begin;
  const measure = async () => {
    const begin = performance.now();
    const phone = start();
    await phone.pass(shown);
    const time = performance.now() - begin - phone.layoutTime();
    if (!phone.texts().includes(MARK)) throw new Error('The card is not there');
    return time;
  };
  return { phone: first, measure };
}

let length = 0;
const answerApp = replay(createGateway().handle);
const app = await subject('DRIVER', async request => {
  const response = await answerApp(request);
  if (request.url.endsWith('getNewCustomerPickUps')) length = (await response.clone().text()).length;
  return response;
});
const page = JSON.stringify({ page: describe(around(app.phone, '取件返仓', MARK)) });
const bare = await subject('BARE', async () => new Response(page.padEnd(length)), [BARE]);

const times = { app: [], bare: [] };
for (let run = 0; run < RUNS; run++) {
  times.app.push(await app.measure());
  times.bare.push(await bare.measure());
}
// A busy machine only ever adds to the time: the fastest run says most about the script.
console.log(JSON.stringify([Math.min(...times.app), Math.min(...times.bare)]));
process.exit();
