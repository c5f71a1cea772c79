import type { AxiosError } from 'axios';
import { withoutNulls } from '#/platform/functions';
import { rejectReported } from '#/shell/common/requestReports';
import { NETWORK_FAILED, Unanswered } from '#/shell/common/sendOnce';
import { isFaceCode } from '../face/codes';
import { nativeBridge } from '../nativeBridge';
import { navigatorRegistry } from '../navigatorRegistry';
import { sessionInfo, whoWorks } from '../session';

export interface RequestOptions {
  /** Keeps the loading indicator up while it runs; the operation says so, unless the call does. */
  showLoading?: boolean;
  /** For what the user neither asked for nor can mend: a failure is reported, and not shown. */
  isSilent?: boolean;
  /** Refusals that the caller shows himself. */
  ignoreErrorCode?: number[];
  /** Runs when the user has pressed the button of the alert that tells a refusal. */
  errorAlertConfirmCb?: () => void;
  /** What it is about as well, where the service needs no word of that: for operations declared with `once`. */
  about?: object;
  /** What a report of the failure tells of the call in place of its parameters. */
  reportParams?: object;
}

/** What the gateway refuses an operation with. */
export interface GatewayError {
  code?: number | string;
  msg?: string;
  /** How often the face check may still be tried. */
  remain_times?: number;
}

/** `ret` 1 brings `data`, 0 an `error`. */
export interface Answered {
  ret: number | string;
  data?: unknown;
  error?: GatewayError;
}

export interface Request extends RequestOptions {
  path: string;
  params: object;
  /** Whether it may have been done, although nothing came back. */
  once: boolean;
  /** Of the session that it was sent in. */
  token?: string;
  /** Who sent it. */
  user: string;
  /** The key of the page that was on screen. */
  page: () => string | undefined;
}

const LOGIN_LOST = 1024;
const noPermission = ['您无该门店访问权限！', '无权限查看此商户！', '你没有权限查看该门店！'];

/** Whoever hears of it only tidies up. */
const loginLost = () => Promise.reject({ msg: '登录失效', logged: true });

/** Somebody else works here since, or nobody: the answer would bring him what isn't his. */
const isOutlived = ({ user }: Request) => user !== whoWorks();
const outlived = ({ once }: Request) => (once ? Promise.reject(new Unanswered()) : loginLost());

function endSession(token: string | undefined) {
  // Somebody may have signed in anew since.
  if (token !== sessionInfo.app.token) return;
  // Without a session there is nothing to end, and what was typed into the login must stay.
  if (!token && navigatorRegistry.visibleRoute()?.routeName === 'ViewLogin') return;
  nativeBridge.showLogin();
}

function refused(error: GatewayError, request: Request) {
  const { path, params, token, page, isSilent, ignoreErrorCode, errorAlertConfirmCb } = request;
  const code = Number(error.code ?? 0);
  if (code === LOGIN_LOST) {
    endSession(token);
    return loginLost();
  }
  if (isFaceCode(code) || ignoreErrorCode?.includes(code)) return Promise.reject(error);

  if (!isSilent) {
    const msg = error.msg || '数据错误，请稍候再试';
    const goOn = noPermission.includes(msg) ? () => navigatorRegistry.leave(page()) : errorAlertConfirmCb;
    if (goOn) nativeBridge.alertInTurn({ msg }).then(pressed => pressed && goOn());
    else nativeBridge.alert({ msg });
  }
  return rejectReported(error, { level: 'error', url: path, extra: { params } });
}

/** Gives an answer's data. A refusal has been shown when the caller hears of it. */
export function answered(answer: Answered | undefined, request: Request) {
  if (isOutlived(request)) return outlived(request);
  const ret = Number(answer?.ret ?? Number.NaN);
  if (ret === 1 && answer?.data !== undefined && answer.data !== null) {
    return Promise.resolve(withoutNulls(answer.data));
  }
  if (ret === 0) return refused(answer?.error ?? {}, request);
  const failure = '服务端未返回正常数据';
  if (!request.once && !request.isSilent) nativeBridge.alert({ msg: '服务错误，请稍候再试' });
  return rejectReported(request.once ? new Unanswered(failure) : failure, { url: request.path });
}

/** No answer, or one with a failure status. */
export function unanswered(failure: AxiosError<Partial<Answered>>, request: Request) {
  if (isOutlived(request)) return outlived(request);
  const { path, once, isSilent } = request;
  if (failure.message?.includes('timeout')) failure.name = '服务超时';
  const isRefusal = Number(failure.response?.data?.ret ?? Number.NaN) === 0;
  const mayBeDone = once && !isRefusal;
  if (!mayBeDone && !isSilent) nativeBridge.showToast(NETWORK_FAILED, 'info', 2);
  return rejectReported(mayBeDone ? new Unanswered(failure) : failure, { url: path });
}
