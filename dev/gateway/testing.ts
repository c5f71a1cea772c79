import axios from 'axios';
import { vi } from 'vitest';
import { createHttpClient, network } from '#/platform/http';
import { encryptToken } from '#/shell/driver/request/token';
import config from '#config';
import { drivers } from '#dev/samples/people';
import { createGateway } from '.';

/** Requests name no host. The web pages that answers name are served by the page's own one. */
const host = globalThis.location?.origin ?? 'http://localhost';

class AppRequest extends Request {
  constructor(address: URL | RequestInfo, init?: RequestInit) {
    super(typeof address === 'string' ? new URL(address, host) : address, init);
  }
}

const underWay = new Set<Promise<unknown>>();

/** Waits until every request has its answer, unless that takes as long as one that a test has lost. */
export const allAnswered = () => vi.waitUntil(() => underWay.size === 0, 5000).catch(() => {});

/**
 * Puts a fresh gateway behind all requests of the apps. It stays until the next test brings its own: what a page still asks
 * at its end must not fail, and tell the next test about it.
 */
export function mountGateway() {
  const gateway = createGateway();
  const fetch = (request: URL | RequestInfo) => gateway.handle(request as Request);
  const answer = axios.getAdapter('fetch', { env: { fetch, Request: AppRequest } });
  // A busy machine may take longer than the apps wait.
  network.send = request => {
    const sent = answer({ ...request, timeout: 10 * (request.timeout ?? 0) });
    underWay.add(sent);
    return sent.finally(() => underWay.delete(sent));
  };
  return gateway;
}

const client = createHttpClient({
  baseURL: config.BASE_URL,
  headers: { 'city-id': '1', 'Device-Token': '' },
});

/** Asks a driver service as its app does, with a right token unless the body has one, and gives the envelope. */
export async function askDriverService(path: string, body: object = {}) {
  const { data } = await client.post(path, { sign: encryptToken(drivers[0].clientId), ...body });
  return data;
}
