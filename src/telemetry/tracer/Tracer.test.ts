import protobuf from 'protobufjs';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { host } from '#/platform/host';
import { network } from '#/platform/http';
import { phoneState } from '#dev/simulator/phoneState';
import { handleQuery } from './encoding';
import { commitStoreKey, TracerStorage } from './storage';
import { Tracer } from './Tracer';
import { TracerTransport } from './transport';

vi.mock('./encoding', async original => {
  const encoding = await original<typeof import('./encoding')>();
  return { ...encoding, handleQuery: vi.fn(encoding.handleQuery) };
});

const { root } = protobuf.parse(
  `
  syntax = "proto3";
  message Dot {
    int32 app_id = 3; string tid = 5; int32 uid = 6; int32 type = 9; string spm = 10; int32 page_id = 11;
    int64 ts = 12; int64 ts_offset = 13; string url = 19; string referrer = 20; string latitude = 27;
    string params = 29; string seq_id = 31;
  }
  message Risk {
    string device_id = 2; int32 app_id = 14; bool is_rooted = 21; int64 capacity = 28; int64 boot_time = 47;
  }
  message Daq { repeated Dot dot = 1; repeated Risk risk = 2; }`,
  { keepCase: true },
);
const Daq = root.lookupType('Daq');

// biome-ignore lint/suspicious/noExplicitAny: decoded messages have no type of their own
type Batch = { dot: any[]; risk: any[] };
let received: Batch[];
let engine: 'up' | 'down' | 'silent' | 'empty';

network.send = async request => {
  if (engine === 'silent') return new Promise(() => {});
  if (engine === 'down') throw new Error('no connection');
  const answer = { status: 200, statusText: 'OK', headers: {}, config: request };
  if (engine === 'empty') return { ...answer, data: new ArrayBuffer(0) };
  const body = new Uint8Array(request.data);
  received.push(Daq.toObject(Daq.decode(body), { longs: Number, defaults: true }) as Batch);
  return { ...answer, data: new Uint8Array([8, 1]).buffer };
};

const routeMap = {
  home: { pageId: 10, url: 'home' },
  list: { pageId: 20, url: 'list' },
};
const newTracer = () =>
  new Tracer({ config: { app_runtime: 'rn' }, xhr: new TracerTransport(), storage: new TracerStorage() });

/** A new start of the app. */
function started(...[options, params, supplier]: Parameters<Tracer['init']>) {
  const tracer = newTracer();
  tracer.init({ routeMap, ...options }, { app_id: 2, uid: 7, ...params }, supplier);
  return tracer;
}

const quiet = () => vi.advanceTimersByTimeAsync(5000);
const events = () => received.flatMap(({ dot }) => dot);
const codes = () => events().map(({ spm }) => spm);

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2024, 4, 6, 12) });
  phoneState.update({ storage: {} });
  received = [];
  engine = 'up';
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test('eleven clicks leave at once as two uploads', async () => {
  const tracer = started();
  tracer.page('home', {}, true);
  for (let id = 1; id <= 11; id++) tracer.click(`${id}.0`, { id });
  await vi.advanceTimersByTimeAsync(100);
  expect(received.map(({ dot }) => dot.length)).toEqual([10]);
  await vi.advanceTimersByTimeAsync(200);
  expect(received.map(({ dot }) => dot.length)).toEqual([10, 1]);

  await quiet();
  expect(codes().sort()).toEqual(Array.from({ length: 11 }, (_, i) => `n.10.${i + 1}.0`).sort());
  expect(new Set(events().map(({ seq_id }) => seq_id)).size).toBe(11);
  expect(events()[0]).toMatchObject({ app_id: 2, uid: 7, type: 2, page_id: 10, params: '{"id":11}' });
  expect(phoneState.get().storage).not.toHaveProperty(commitStoreKey);
});

test.each(['down', 'silent', 'empty'] as const)(
  'with the log engine %s nothing is lost, and after a restart everything arrives once',
  async failure => {
    engine = failure;
    const tracer = started();
    tracer.page('home');
    for (let id = 1; id <= 15; id++) {
      tracer.click(`${id}.0`);
      await vi.advanceTimersByTimeAsync(id % 3 ? 0 : 1500);
    }
    expect(received).toEqual([]);

    vi.clearAllTimers();
    engine = 'up';
    const next = started();
    next.page('list');
    await quiet();
    const expected = ['', '', ...Array.from({ length: 15 }, (_, i) => `n.10.${i + 1}.0`)];
    expect(codes().sort()).toEqual(expected.sort());
    expect(new Set(events().map(({ seq_id }) => seq_id)).size).toBe(17);
  },
);

test('while the phone refuses to store anything, events wait in memory', async () => {
  const tracer = started();
  const refuse = vi.spyOn(host.storage, 'setItem').mockRejectedValue(new Error('full'));
  tracer.page('home');
  tracer.click('1');
  await quiet();
  expect(received).toEqual([]);
  refuse.mockRestore();
  tracer.click('2');
  await quiet();
  expect(codes()).toEqual(['n.10.2.0', 'n.10.1.0', '']);
});

test('after a failed upload the next event brings the waiting ones along', async () => {
  engine = 'down';
  const tracer = started();
  tracer.page('home');
  await quiet();
  engine = 'up';
  await quiet();
  expect(received).toEqual([]);
  tracer.click('5');
  await quiet();
  expect(codes()).toEqual(['n.10.5.0', '']);
});

test('of more events than the phone keeps, the newest remain', async () => {
  engine = 'down';
  const tracer = started({ storeLimit: 3 });
  tracer.page('home', {}, true);
  for (const spm of ['1', '2', '3', '4']) {
    tracer.click(spm);
    await quiet();
  }
  engine = 'up';
  tracer.click('5');
  await quiet();
  expect(codes()).toEqual(['n.10.5.0', 'n.10.4.0', 'n.10.3.0']);
});

test('events from before the start keep their time and get the fields of the user', async () => {
  const tracer = newTracer();
  const then = Date.now();
  tracer.setCurrentPage({ page_id: 10 });
  tracer.click('1.0');
  await quiet();
  expect(received).toEqual([]);
  tracer.init({ routeMap }, { app_id: 2, uid: 7 });
  await quiet();
  expect(events()).toMatchObject([{ spm: 'n.10.1.0', uid: 7, ts: then }]);
  expect(events()[0].ts_offset).toBeGreaterThanOrEqual(5000);
});

test('pages and clicks refer to each other', async () => {
  const tracer = started({ routeUrlPrefix: 'https://example.com/' });
  tracer.page('home', { tickreferrer: 'a%20b', token: 'x', tab: 1 });
  tracer.click('1.0', { a: 1 }, ['a', 'spm']);
  tracer.mark({ b: 2 });
  tracer.click('2.0', { b: 3 }, ['spm']);
  tracer.page('list');
  tracer.click('3.0');
  tracer.page('unknown');
  tracer.click('4.0');
  tracer.page('home', {}, 2);
  await quiet();
  expect(events().reverse()).toMatchObject([
    { spm: '', url: 'https://example.com/home', referrer: 'a b', params: '{"tab":1}' },
    { spm: 'n.10.1.0', params: '{"a":1}' },
    { spm: 'n.10.2.0', params: '{"a":1,"b":3}' },
    { spm: 'n.10.2.0', type: 1, url: 'https://example.com/list', referrer: 'https://example.com/home' },
    { spm: 'n.20.3.0', params: '{}' },
  ]);
  expect(tracer.getCurrentPage()).toMatchObject({ page_id: 0, url: 'unknown' });
});

test('position codes are completed from the right', async () => {
  const tracer = started();
  tracer.page('home', {}, true);
  for (const spm of ['9.0', '9', '30.9.1', '1.40.3.4', 'n.50.20.0', '0.0', '', 'n.10.20']) tracer.click(spm);
  await quiet();
  expect(codes().reverse()).toEqual(['n.10.9.0', 'n.10.9.0', 'n.30.9.1', '1.40.3.4', 'n.50.20.0']);
});

test('new values reach later events and those of the last moments', async () => {
  engine = 'down';
  const tracer = started({}, { tid: 'old' });
  tracer.page('home');
  await quiet();
  tracer.click('1');
  await vi.advanceTimersByTimeAsync(500);
  tracer.click('2');
  tracer.updateParam({ tid: 'new' });
  engine = 'up';
  tracer.click('3');
  await quiet();
  expect(events().map(({ spm, tid }) => [spm, tid])).toEqual([
    ['n.10.3.0', 'new'],
    ['n.10.2.0', 'new'],
    ['n.10.1.0', 'new'],
    ['', 'old'],
  ]);
});

test('a device report goes along as one record, whatever the phone gives for its fields', async () => {
  const tracer = started({}, { device_id: 'd1' });
  tracer.page('home');
  tracer.requestRisk({ capacity: '', boot_time: 'yesterday', is_rooted: false });
  tracer.requestRisk({ capacity: 64e9, is_rooted: true });
  await quiet();
  expect(received).toMatchObject([
    { dot: [{ type: 1 }], risk: [{ device_id: 'd1', app_id: 2, capacity: 64e9, is_rooted: true }] },
  ]);
  expect(received[0].risk).toHaveLength(1);
});

test('events that can not be encoded are dropped and do not hold up the others', async () => {
  const reported = vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.mocked(handleQuery).mockImplementationOnce(() => {
    throw new Error('not encodable');
  });
  const tracer = started();
  tracer.page('home');
  await quiet();
  expect(reported).toHaveBeenCalledOnce();
  tracer.click('1');
  await quiet();
  expect(codes()).toEqual(['n.10.1.0']);
});

test('an event does not wait for a position that never comes', async () => {
  const positions = [
    { latitude: 39.9 },
    new Promise<never>(() => {}),
    Promise.reject(new Error('no position')),
  ];
  const tracer = started({}, {}, () => positions.shift() as Promise<{ latitude: number }>);
  const then = Date.now();
  for (const page of ['home', 'list', 'home']) tracer.page(page);
  await vi.advanceTimersByTimeAsync(9000);
  expect(
    events()
      .map(({ latitude, ts }) => [latitude, ts])
      .sort(),
  ).toEqual([
    ['0', then],
    ['0', then],
    ['39.9', then],
  ]);
});

test('the console shows what happens outside production only, and never the device token', async () => {
  const logged = vi.spyOn(console, 'log').mockImplementation(() => {});
  for (const env of ['production', 'stage']) {
    const tracer = started({ env, showLog: true }, { tid: 'secret-token' });
    tracer.page('home');
    tracer.updateConf({ routeMap: {} });
    await quiet();
    expect(logged.mock.calls.length > 0).toBe(env === 'stage');
  }
  expect(JSON.stringify(logged.mock.calls)).not.toContain('secret-token');
  expect(events()[0].tid).toBe('secret-token');
});
