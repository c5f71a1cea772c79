import type { Operation } from '#/shell/common/operation';
import { identify, isWrapped, unwrap, wrap } from './driverProtocol';
import {
  type Handler,
  type Handlers,
  notMine,
  Refusal,
  type RequestBody,
  type SampleRun,
  type Samples,
} from './sample';
import type { Service } from './service';

const tables = import.meta.glob<Record<string, Record<string, Operation>>>(
  ['../../src/{features,shell}/driver/**/operations.ts'],
  { eager: true },
);
/** Each gives the sample answers to the operations of the folder that it is named after, with a state of their own. */
const samples = import.meta.glob<Samples>(['./driver/**/*.ts', '!./driver/**/*.test.ts']);

/** Parameters for a page that shows nothing without some. */
export async function sampleParams(page: string) {
  const files = await Promise.all(Object.values(samples).map(load => load()));
  return files.find(file => file.sampleParams && page in file.sampleParams)?.sampleParams?.[page] ?? {};
}

/** The files that may answer a path; features can share one. */
function filesFor(path: string) {
  const folders = Object.entries(tables)
    .filter(([, module]) =>
      Object.values(module).some(table => Object.values(table).some(it => it.path === path)),
    )
    .map(([file]) => file.replace(/^.*\/src\/(features\/)?/, '').replace('/operations.ts', ''));
  return folders
    .map(folder => `./${folder === 'shell/driver' ? 'driver/shell' : folder}.ts`)
    .filter(file => file in samples);
}

/** The driver gateway with the state of one run. */
export function createDriverService(): Service<RequestBody> {
  const created = new Map<string, Promise<Handlers>>();
  const run: SampleRun = { doneTasks: new Set() };

  function handlersOf(file: string) {
    const handlers = created.get(file) ?? samples[file]().then(({ default: create }) => create(run));
    created.set(file, handlers);
    return handlers;
  }

  async function dataFor(path: string, headers: Headers, body?: RequestBody) {
    const handlers = await Promise.all(filesFor(path).map(handlersOf));
    const known = handlers.flatMap<Handler>(table => table[path] ?? []);
    if (known.length) {
      if (!body) throw new Refusal('请求数据无法识别，请重新登录', { errorCode: 1001 });
      const person = identify(path, headers, body);
      for (const handler of known) {
        const data = await handler(body, person);
        if (data !== notMine) return data ?? null;
      }
    }
    throw new Refusal(`没有示例数据：${path}`);
  }

  return {
    async read(path, request) {
      try {
        const record = await request.json();
        return isWrapped(path) ? unwrap(record) : record;
      } catch {
        return undefined;
      }
    },
    async answer(path, headers, body) {
      try {
        return { ret: 1, data: await dataFor(path, headers, body), message: '', errorCode: null };
      } catch (failure) {
        if (!(failure instanceof Refusal)) throw failure;
        return { ret: 0, data: null, message: failure.message, errorCode: null, ...failure.details };
      }
    },
    seal: (path, answer) => (isWrapped(path) ? wrap(answer) : answer),
  };
}
