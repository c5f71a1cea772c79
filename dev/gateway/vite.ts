import type { ServerResponse } from 'node:http';
import { buffer } from 'node:stream/consumers';
import { type Connect, type Plugin, runnerImport } from 'vite';
import type { Gateway } from '.';

const ADDRESS = '/gateway';
const ENTRY = '/dev/gateway/index.ts';

type GatewayModule = typeof import('.');

async function toRequest(message: Connect.IncomingMessage) {
  const { method = 'GET', originalUrl, headers } = message;
  return new Request(`http://localhost${originalUrl}`, {
    method,
    headers: Object.entries(headers).map(([name, value]) => [name, String(value)]),
    body: method === 'GET' || method === 'HEAD' ? undefined : new Uint8Array(await buffer(message)),
  });
}

async function send(answer: Response, response: ServerResponse) {
  response.writeHead(answer.status, Object.fromEntries(answer.headers));
  response.end(new Uint8Array(await answer.arrayBuffer()));
}

/** Answers with one gateway until its sources have changed. */
function serve(load: () => Promise<GatewayModule>): Connect.NextHandleFunction {
  let source: GatewayModule | undefined;
  let gateway: Gateway;
  return async (message, response, next) => {
    try {
      const loaded = await load();
      if (loaded !== source) gateway = loaded.createGateway();
      source = loaded;
      await send(await gateway.handle(await toRequest(message)), response);
    } catch (failure) {
      next(failure);
    }
  };
}

/** Serves the sample gateway from the app's own origin. */
export function sampleGateway(): Plugin {
  return {
    name: 'sample-gateway',
    configureServer(server) {
      const load = () => server.ssrLoadModule(ENTRY) as Promise<GatewayModule>;
      server.middlewares.use(ADDRESS, serve(load));
    },
    configurePreviewServer({ config, middlewares }) {
      const { root, resolve } = config;
      const loading = runnerImport<GatewayModule>(root + ENTRY, { root, resolve: { alias: resolve.alias } });
      middlewares.use(
        ADDRESS,
        serve(async () => (await loading).module),
      );
    },
  };
}
