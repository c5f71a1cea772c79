import { createHttpClient } from '#/platform/http';
import { loading } from '#/shell/common/loading';
import type { Operation } from '#/shell/common/operation';
import { BASE_URL } from '../environment';
import { takeRefusal } from '../face/faceQueue';
import { pathOf } from '../operation';
import { sessionInfo } from '../session';
import { type Answered, answered, type RequestOptions, unanswered } from './answers';
import { commonRequestFields } from './commonFields';
import { mockFields } from './mockIds';
import { leagueFields } from './openedLeague';
import { encryptToken, isSigned, sign } from './token';

// biome-ignore lint/suspicious/noExplicitAny: `callsOf` names the answer's type
type ApiFunction = (params?: object, options?: RequestOptions) => Promise<any>;

const client = createHttpClient({
  baseURL: BASE_URL,
  timeout: 10_000,
  headers: { 'Content-Type': 'application/json' },
  responseType: 'json',
  withCredentials: true,
});

function bodyOf(name: string, path: string, params: object, extra: object) {
  const body = {
    ...commonRequestFields(),
    ...params,
    encrypt_token: encryptToken(),
    ...extra,
    ...mockFields(name),
    ...leagueFields(path),
  };
  return isSigned(body) ? { ...body, sign: sign(body) } : body;
}

async function send(name: string, operation: Operation, params: object, options: RequestOptions, extra = {}) {
  const path = pathOf(name, operation);
  const showLoading = options.showLoading ?? operation.loading;
  if (showLoading) loading.add();
  const { token } = sessionInfo.app;
  const request = { path, token, params: options.reportParams ?? params, ...options };
  try {
    const response = await client.post<Answered>(path, bodyOf(name, path, params, extra));
    return { answer: response.data, request };
  } catch (failure) {
    return unanswered(failure as Error, path);
  } finally {
    if (showLoading) loading.remove();
  }
}

const call =
  (name: string, operation: Operation): ApiFunction =>
  async (params = {}, options = {}) => {
    const ask = async (extra?: object) => {
      const { answer, request } = await send(name, operation, params, options, extra);
      return answered(answer, request);
    };
    try {
      return await ask();
    } catch (failure) {
      // The registration of a face can't wait for a face check.
      if (name === 'entryFace') throw failure;
      return takeRefusal(failure, ask);
    }
  };

/** Every service operation of the sales apps by its name. */
export const apiClient: Record<string, ApiFunction> = {};

/** Called once at start, with the operations of all features. */
export function installOperations(operations: Record<string, Operation>) {
  for (const [name, operation] of Object.entries(operations)) apiClient[name] = call(name, operation);
}
