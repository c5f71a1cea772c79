import axios from 'axios';
import { onTestFinished } from 'vitest';
import { network } from '#/platform/http';
import { createGateway } from '.';

/** Requests name no host; outside a browser an address needs one. */
class AppRequest extends Request {
  constructor(address: URL | RequestInfo, init?: RequestInit) {
    super(typeof address === 'string' ? new URL(address, 'http://localhost') : address, init);
  }
}

/** Puts a fresh gateway behind all requests of the apps until the test ends. */
export function mountGateway() {
  const gateway = createGateway();
  const { send } = network;
  const fetch = (request: URL | RequestInfo) => gateway.handle(request as Request);
  network.send = axios.getAdapter('fetch', { env: { fetch, Request: AppRequest } });
  onTestFinished(() => {
    network.send = send;
  });
  return gateway;
}
