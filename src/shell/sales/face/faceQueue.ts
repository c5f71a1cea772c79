import { host } from '#/platform/host';
import { toastThen } from '#/shell/common/hostDialogs';
import { nativeBridge } from '../nativeBridge';
import { navigatorRegistry } from '../navigatorRegistry';
import type { GatewayError } from '../request/answers';
import { encryptFaceImage } from '../request/token';
import { ACCOUNT_BLOCKED, isFaceCode, NO_FACE_YET, SHOW_FACE } from './codes';

type Resend = (extra?: object) => Promise<unknown>;

/** A request that waits until the user has shown his face. */
interface Waiting {
  resolve: (answer: unknown) => void;
  reject: (failure: unknown) => void;
  resend: Resend;
  refusal: GatewayError;
}

let waiting: Waiting[] = [];
/** Whether the camera, or the page that registers a face, is open. */
let isBusy = false;

function takeAll() {
  const taken = waiting;
  waiting = [];
  return taken;
}

export function rejectWaiting() {
  for (const { reject, refusal } of takeAll()) reject(refusal);
}

/** Sends all waiting requests again, now that the gateway knows the face. */
export function resendWaiting() {
  for (const { resolve, reject, resend } of takeAll()) {
    resend()
      .catch(failure => takeRefusal(failure, resend))
      .then(resolve, reject);
  }
}

/** The camera or the page has closed. */
export function dismissFace() {
  isBusy = false;
}

/** The user gives up: what waited fails, and he leaves the page that asked. */
export function cancelFace() {
  dismissFace();
  rejectWaiting();
  const route = navigatorRegistry.visibleRoute()?.routeName;
  if (route === 'ChooseOrg' || route === 'ViewLogin') return;
  if (!navigatorRegistry.goBack()) navigatorRegistry.goPage('ChooseOrg', { loginTag: true });
}

async function showFace() {
  if (isBusy) return;
  isBusy = true;
  const { faceImage } = await host.face('verify').catch(() => ({ faceImage: undefined }));
  dismissFace();
  if (faceImage) verifyFace(faceImage);
  else cancelFace();
}

function registerFace() {
  if (isBusy) return;
  isBusy = true;
  nativeBridge.jumpToModule('V-IRE', 'ViewFaceView');
}

/** Nobody may try again. */
export function accountBlocked() {
  nativeBridge.alert({
    title: '账号已封停',
    msg: '人脸识别失败次数过多，请联系管理员',
    resolve() {
      rejectWaiting();
      nativeBridge.showLogin();
    },
  });
}

function faceRefused({ code, msg, remain_times }: GatewayError) {
  if (Number(code) === ACCOUNT_BLOCKED) {
    accountBlocked();
    return;
  }
  nativeBridge.alert({
    title: '人脸识别失败',
    msg: `${msg}，您还有${remain_times}次机会`,
    buttons: [
      { name: '退出', key: 'cancel' },
      { name: '重新识别', key: 'confirm', textColor: '#3072F6' },
    ],
    resolve: key => (key === 'confirm' ? showFace() : cancelFace()),
  });
}

async function verifyFace(faceImage: string) {
  const first = waiting[0];
  if (!first) return;
  try {
    const answer = await first.resend({ crm_face_photo: encryptFaceImage(faceImage) });
    waiting = waiting.filter(entry => entry !== first);
    resendWaiting();
    toastThen('人脸识别成功', () => first.resolve(answer));
  } catch (failure) {
    const error = failure as GatewayError;
    if (isFaceCode(error?.code)) {
      faceRefused(error);
      return;
    }
    waiting = waiting.filter(entry => entry !== first);
    first.reject(failure);
    // The others would wait for ever.
    verifyFace(faceImage);
  }
}

/**
 * Lets a request that was refused for want of a face wait until the user has shown his; any other failure goes on to
 * the caller.
 */
export function takeRefusal(failure: unknown, resend: Resend): Promise<unknown> {
  const refusal = failure as GatewayError;
  if (!isFaceCode(refusal?.code)) return Promise.reject(failure);
  return new Promise((resolve, reject) => {
    waiting.push({ resolve, reject, resend, refusal });
    const code = Number(refusal.code);
    if (code === NO_FACE_YET) registerFace();
    else if (code === SHOW_FACE) showFace();
    else faceRefused(refusal);
  });
}
