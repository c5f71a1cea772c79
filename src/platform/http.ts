import axios, {
  type AxiosAdapter,
  type AxiosResponse,
  type CreateAxiosDefaults,
  type InternalAxiosRequestConfig,
  isAxiosError,
} from 'axios';
import { AppState, Platform } from 'react-native';
import config from '#config';
import { setServiceClock } from './serviceClock';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** Whether it must not be done twice. It may have been done although nothing came back: whoever sends it tells the user. */
    once?: boolean;
  }
}

/** The road by which every request of every client leaves the app. Whoever replaces it gets all of them. */
export const network: { send: AxiosAdapter } = { send: axios.getAdapter(axios.defaults.adapter) };

interface SentRequest {
  request: InternalAxiosRequestConfig;
  /** Milliseconds since 1970. */
  sentAt: number;
  endedAt?: number;
  response?: AxiosResponse;
  failure?: unknown;
}

/** Production has no inspector, and nobody else may look at what was sent. */
const KEPT = config.ENV_NAME === 'production' ? 0 : 30;

/** The newest requests of all clients, for the request inspector. They hold credentials: never write them out. */
export const sentRequests: SentRequest[] = [];

/** Without a network, a request fails within so much time. Android calls every later end a network error as well. */
const AT_ONCE_MS = 1000;
const AGAIN_AFTER_MS = 500;

/** Whether a request that was sent then has failed as quickly. */
export const hasFailedAtOnce = (failure: unknown, sentAt: number) =>
  isAxiosError(failure) && failure.code === 'ERR_NETWORK' && performance.now() - sentAt < AT_ONCE_MS;

/** Whether a request can't have reached its service. Android's reason says so, though it calls such an end a time-out. */
export const hasNotConnected = (failure: unknown) =>
  isAxiosError(failure) &&
  !failure.response &&
  /failed to connect|unable to resolve host/i.test(String(failure.request?.responseText));

/** Whether an iPhone's connections may have gone while it was locked: the first request after that takes one of them. */
let isBack = false;
if (Platform.OS === 'ios') {
  AppState.addEventListener('change', state => {
    if (state === 'active') isBack = true;
  });
}

/** Asks a request's service for nothing, so that the request finds a connection. */
const knockFor = (request: InternalAxiosRequestConfig) =>
  axios
    .head(axios.getUri(request).replace(/(\w)\/.*/, '$1'), { adapter: network.send, timeout: 3000 })
    .catch(() => undefined);

async function sendThrough(request: InternalAxiosRequestConfig) {
  // What must not be done twice gets no second try.
  if (isBack && request.once) await knockFor(request);
  const sentAt = performance.now();
  try {
    return await network.send(request);
  } catch (failure) {
    if (request.once || !hasFailedAtOnce(failure, sentAt)) throw failure;
    await new Promise<void>(resolve => setTimeout(resolve, AGAIN_AFTER_MS));
    return network.send(request);
  }
}

async function send(request: InternalAxiosRequestConfig) {
  const entry: SentRequest = { request, sentAt: Date.now() };
  sentRequests.unshift(entry);
  sentRequests.length = Math.min(sentRequests.length, KEPT);
  try {
    entry.response = await sendThrough(request);
    isBack = false;
    // Others may come from a cache, with the time when they went there.
    if (request.method === 'post') setServiceClock(entry.response.headers.date);
    return entry.response;
  } catch (failure) {
    entry.failure = failure;
    throw failure;
  } finally {
    entry.endedAt = Date.now();
  }
}

/** A client of one service; the settings are those of axios. */
export const createHttpClient = (settings: CreateAxiosDefaults = {}) =>
  // No service gives out a cookie against forged requests; looking for one would hold back each request.
  axios.create({ xsrfCookieName: '', ...settings, adapter: send });
