import axios, {
  type AxiosError,
  type AxiosRequestConfig,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
} from 'axios';
import { on } from '#/platform/events';
import { loggable } from '#/platform/redact';
import { loading } from '#/shell/common/loading';
import { rejectReported } from '#/shell/common/requestReports';
import { NETWORK_FAILED, Unanswered } from '#/shell/common/sendOnce';
import { apiConstant } from '../environment';
import { nativeBridge } from '../nativeBridge';
import { type DeviceInfo, sessionInfo, type UserInfo } from '../session';
import { aesDecryptV4 } from './token';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** Whether the request keeps the loading indicator up while it runs. */
    showLoading?: boolean;
    /** Set when it began to do so. */
    counted?: boolean;
    /** The sign-in that it belongs to. */
    signIn?: number;
    /** The number of the driver who sent it. */
    sender?: string;
  }
}

/** The gateway's answer: `ret` 1 brings `data`, 0 a `message` for the user and perhaps an `errorCode`. */
export interface DriverResponse {
  ret: number | string;
  data?: unknown;
  message?: string;
  errorCode?: number | string;
}

const RELOGIN_CODES: Record<string, string> = {
  2001: '登录信息已过期,请重新登录!',
  2002: '此账户在其他设备上登陆,重新登录!',
  1001: 'APP权限异常，请重新登录!',
};
const UPDATE_CODES: Record<string, string> = { 8001: '版本不符，请升级成最新版本' };

const TOAST_SECONDS = 2;

function parseJson(text: unknown) {
  if (typeof text !== 'string') return text;
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

const BASE_CONFIG = {
  timeout: 10_000,
  headers: { 'Content-Type': 'application/json' },
  responseType: 'json' as const,
  withCredentials: true,
  transformRequest: [(body: unknown) => JSON.stringify(body)],
  transformResponse: [parseJson],
};

/** The fields that every request carries. */
const BASE_PARAMS = (user?: UserInfo, device?: DeviceInfo) => ({
  driverNo: user?.userNo,
  ...user,
  ...device,
});

function requestResolve(request: InternalAxiosRequestConfig) {
  request.headers.set('city-id', sessionInfo.userInfo?.cityId ?? '');
  request.headers.set('Device-Token', sessionInfo.deviceInfo?.fingerPrintToken ?? '');
  request.signIn = sessionInfo.signIns;
  request.sender = sessionInfo.userInfo?.userNo;
  if (request.showLoading) {
    request.counted = true;
    loading.add();
  }
  return request;
}

const requestReject = (failure: unknown) => rejectReported(failure, { type: 'request', level: 'info' });

function ended(request?: InternalAxiosRequestConfig) {
  if (!request?.counted) return;
  request.counted = false;
  loading.remove();
}

function showMessage(answer: DriverResponse) {
  const text = 'message' in answer ? answer.message : JSON.stringify(answer);
  nativeBridge.showToast(text ?? '', 'info', TOAST_SECONDS);
}

function log(kind: 'netSuccess' | 'netFailure', address: string, body: unknown, answer: unknown) {
  nativeBridge.writeToNativeLogWithString([kind, address, loggable(body), loggable(answer)].join('…'));
}

/** What the gateway says, out of its wrapping. */
function opened({ config, request, data }: AxiosResponse) {
  const address: string = request?.responseURL || axios.getUri(config);
  const wrapped = apiConstant.V4_API !== '' && address.includes(apiConstant.V4_API);
  const answer: DriverResponse | '' | undefined = wrapped ? aesDecryptV4(data) : data;
  return { address, wrapped, answer };
}

/** Another driver has signed in since: nothing that comes of the request concerns him. Whoever sent it only tidies up. */
const isOutlived = ({ sender }: AxiosRequestConfig = {}) => sender !== sessionInfo.userInfo?.userNo;
const outlived = ({ once }: AxiosRequestConfig = {}) =>
  Promise.reject(once ? new Unanswered() : { logged: true });

/** What the host was asked to open: once is enough, however many requests are refused. */
const asked = new Set<number | 'update' | undefined>();
// That has closed. Whoever hasn't signed in, or has no new version, is asked again.
on('NATIVE_CONTAINER_APPEAR', () => asked.clear());

function askOnce(what: number | 'update' | undefined, open: () => void) {
  if (asked.has(what)) return;
  asked.add(what);
  open();
}

const outcomeOf = (answer: DriverResponse | '' | undefined) =>
  answer && { ret: answer.ret, errorCode: answer.errorCode, message: answer.message };

/** Shows what the user must see of an answer, and hands the answer on. */
function responseResolve(response: AxiosResponse) {
  const { config } = response;
  ended(config);
  const { address, wrapped, answer } = opened(response);
  response.data = answer;

  const ret = answer ? Number(answer.ret) : undefined;
  // What travels enciphered must not stand in the log in clear.
  const [body, told] = wrapped ? [{}, outcomeOf(answer)] : [parseJson(config.data), answer];
  log(ret === 1 || ret === 0 ? 'netSuccess' : 'netFailure', address, body, told ?? null);
  if (isOutlived(config)) return outlived(config);
  if (ret === 1) return response;

  if (!answer || typeof answer !== 'object') {
    if (!config.once) nativeBridge.showToast(NETWORK_FAILED, 'info', TOAST_SECONDS);
    return response;
  }
  const code = String(answer.errorCode);
  if (ret === 0 && code in RELOGIN_CODES) {
    // The driver has signed in anew since: the refused session is no longer his.
    if (config.signIn !== sessionInfo.signIns) return response;
    askOnce(config.signIn, nativeBridge.showLogin);
  }
  if (ret === 0 && code in UPDATE_CODES) askOnce('update', nativeBridge.openNativeUpdate);
  showMessage(answer);
  return response;
}

/** No answer, or one with a failure status. */
function responseReject(failure: AxiosError) {
  const { config, response } = failure;
  ended(config);
  if (isOutlived(config)) return outlived(config);
  if (failure.message?.includes('timeout')) failure.name = '服务超时';
  const answer = response && opened(response).answer;
  const mayBeDone = config?.once && !(answer && Number(answer.ret) === 0);
  if (!mayBeDone) nativeBridge.showToast(NETWORK_FAILED, 'info', TOAST_SECONDS);
  return rejectReported(mayBeDone ? new Unanswered(failure) : failure, { url: config?.url });
}

export const requestConfig = {
  BASE_CONFIG,
  BASE_PARAMS,
  requestResolve,
  requestReject,
  responseResolve,
  responseReject,
};
