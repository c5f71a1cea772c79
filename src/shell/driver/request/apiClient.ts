import type { AxiosInstance, AxiosRequestConfig } from 'axios';
import { isEmpty, laidOver, withoutNulls } from '#/platform/functions';
import { createHttpClient } from '#/platform/http';
import { createApiClient } from '#/shell/common/apiClient';
import { loading } from '#/shell/common/loading';
import type { Operation } from '#/shell/common/operation';
import { sendOnce, Unanswered } from '#/shell/common/sendOnce';
import { subjectOf } from '#/shell/common/subject';
import { apiConstant, BASE_URL } from '../environment';
import { nativeBridge } from '../nativeBridge';
import { loginInfo, sessionInfo } from '../session';
import { type DriverResponse, requestConfig } from './requestConfig';
import { encryptToken, encryptV4 } from './token';

export interface RequestOverride {
  /** Present, it makes `path` the full address. */
  host?: string;
  path?: string;
  headers?: Record<string, string>;
}

export type ApiFunction = (
  params?: object,
  options?: AxiosRequestConfig,
  override?: RequestOverride,
  // biome-ignore lint/suspicious/noExplicitAny: a caller names the answer's type where it matters
) => Promise<any>;

function createGatewayClient(settings: AxiosRequestConfig = {}) {
  const client = createHttpClient({ ...requestConfig.BASE_CONFIG, baseURL: BASE_URL, ...settings });
  client.interceptors.request.use(requestConfig.requestResolve, requestConfig.requestReject);
  client.interceptors.response.use(requestConfig.responseResolve, requestConfig.responseReject);
  return client;
}

let gatewayClient: AxiosInstance | undefined;

function clientFor({ host, headers }: RequestOverride) {
  if (isEmpty(headers) && isEmpty(host)) {
    gatewayClient ??= createGatewayClient();
    return gatewayClient;
  }
  return createGatewayClient({
    baseURL: isEmpty(host) ? BASE_URL : '',
    headers: { ...requestConfig.BASE_CONFIG.headers, ...headers },
  });
}

/** Wraps the whole body for the V4 family and signs all others. */
function protect(path: string, body: object, clientId: string) {
  const { V4_API } = apiConstant;
  const wrapped = V4_API !== '' && path.includes(V4_API);
  return wrapped ? encryptV4(JSON.stringify(body)) : { ...body, sign: encryptToken(clientId) };
}

/** Sends what an operation is asked with, and gives its `data`; rejects with any other answer. */
async function send(
  { path: ownPath, loading: showLoading, once }: Operation,
  params: object = {},
  options: AxiosRequestConfig = {},
  override: RequestOverride = {},
) {
  const user = await loginInfo();
  if (!user) throw new Error('no driver is signed in');
  const path = override.path || ownPath;
  const body = laidOver(requestConfig.BASE_PARAMS(user, sessionInfo.deviceInfo), params);
  const response = await clientFor(override).post<DriverResponse>(path, protect(path, body, user.clientId), {
    showLoading,
    once: once !== undefined,
    ...options,
  });
  const answer = withoutNulls(response.data);
  if (answer && Number(answer.ret) === 1) return answer.data;
  throw once && !answer ? new Unanswered(answer) : answer;
}

function call(name: string, operation: Operation): ApiFunction {
  const { once, accepts, undoes } = operation;
  if (!once)
    return (params, options, override) =>
      loading.request(quietLoad =>
        send(operation, params, quietLoad ? { ...options, showLoading: false } : options, override),
      );
  return (params, options, override) =>
    sendOnce({
      name,
      params,
      about: subjectOf(params, once),
      accepts,
      undoes,
      whoAsks: () => sessionInfo.userInfo?.userNo,
      send: () => send(operation, params, options, override),
      alert: nativeBridge.alertInTurn,
    });
}

/** Every service operation of the driver app by its name. */
export const { apiClient, installOperations } = createApiClient(call);
