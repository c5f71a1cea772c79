import { identify, isWrapped, servicePath, unwrap, wrap } from './driverProtocol';
import { type Handler, type Handlers, notMine, Refusal, type RequestBody } from './sample';
import type { Service } from './service';

/** Every file gives the handlers of one feature, with a state of their own. */
const features = import.meta.glob<() => Handlers>(['./driver/*.ts', '!./driver/*.test.ts'], {
  eager: true,
  import: 'default',
});

/** The driver gateway with the state of one run. */
export function createDriverService(): Service<RequestBody> {
  const handlers = Object.values(features).map(createHandlers => createHandlers());

  async function dataFor(path: string, headers: Headers, body?: RequestBody) {
    const operation = servicePath(path);
    const known = handlers.flatMap<Handler>(feature => feature[operation] ?? []);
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
