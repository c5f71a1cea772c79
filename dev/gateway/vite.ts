import type { ServerResponse } from 'node:http';
import { buffer } from 'node:stream/consumers';
import {
  type Connect,
  createServer,
  type Plugin,
  type RunnableDevEnvironment,
  type ViteDevServer,
} from 'vite';
import type { Gateway } from '.';

const ADDRESS = '/gateway';

type GatewayModule = typeof import('.');

// The server of the browser tests rewrites every dynamic import for its pages, also those that it runs itself.
Object.assign(globalThis, {
  __vitest_browser_runner__: { wrapDynamicImport: <Module>(load: () => Module) => load() },
});

async function toRequest(message: Connect.IncomingMessage) {
  const { method = 'GET', originalUrl, headers } = message;
  return new Request(`http://${headers.host}${originalUrl}`, {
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
function serveFrom(sources: ViteDevServer): Connect.NextHandleFunction {
  let loaded: GatewayModule | undefined;
  let gateway: Promise<Gateway>;
  return async (message, response) => {
    try {
      const { runner } = sources.environments.ssr as RunnableDevEnvironment;
      const module: GatewayModule = await runner.import('/dev/gateway/index.ts');
      if (module !== loaded) {
        loaded = module;
        gateway = runner
          .import('/dev/gateway/images/drawImage.ts')
          .then(({ drawImage }) => module.createGateway(drawImage));
      }
      await send(await (await gateway).handle(await toRequest(message)), response);
    } catch (failure) {
      // A picture that a test leaves behind finds the server closing.
      if (response.closed) return;
      // Handed on, it would cover every open page.
      console.error(failure);
      response.writeHead(500).end(String(failure));
    }
  };
}

/** Serves the sample gateway from the app's own origin. */
export function sampleGateway(): Plugin {
  return {
    name: 'sample-gateway',
    configureServer(server) {
      server.middlewares.use(ADDRESS, serveFrom(server));
    },
    async configurePreviewServer({ config, middlewares, httpServer }) {
      const sources = await createServer({
        configFile: false,
        resolve: { alias: config.resolve.alias },
        optimizeDeps: { noDiscovery: true },
        server: { middlewareMode: true, ws: false },
        appType: 'custom',
      });
      httpServer.on('close', () => sources.close());
      middlewares.use(ADDRESS, serveFrom(sources));
    },
  };
}
