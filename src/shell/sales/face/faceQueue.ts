import { host } from '#/platform/host';
import { known } from '#/shell/common/text';
import { colors } from '#/ui/common/theme/colors';
import { nativeBridge } from '../nativeBridge';
import { navigatorRegistry } from '../navigatorRegistry';
import type { GatewayError } from '../request/answers';
import { encryptFaceImage } from '../request/token';
import { userWork } from '../userWork';
import { ACCOUNT_BLOCKED, isFaceCode, NO_FACE_YET, SHOW_FACE } from './codes';

type Resend = (extra?: object) => Promise<unknown>;

/** A request that waits until the user has shown his face. */
interface Waiting {
  resolve: (answer: unknown) => void;
  reject: (failure: unknown) => void;
  resend: Resend;
  refusal: GatewayError;
  /** The key of the page that asked. */
  page: string | undefined;
}

const rejectAll = (entries: Waiting[]) => {
  for (const { reject, refusal } of entries) reject(refusal);
};

/** None is ever sent in the name, or with the face, of the next user. */
const waiting = userWork.heldForSignIn<Waiting[]>(() => [], rejectAll);
/** Whether the camera, or the page that registers a face, is open. */
let isBusy = false;

function takeAll() {
  const taken = waiting.get();
  waiting.set([]);
  return taken;
}

const takeOut = (entry: Waiting) => waiting.set(waiting.get().filter(other => other !== entry));

/** Sends all waiting requests again, now that the gateway knows the face. */
export function resendWaiting() {
  for (const { resolve, reject, resend, page } of takeAll()) {
    resend()
      .catch(failure => takeRefusal(failure, resend, page))
      .then(resolve, reject);
  }
}

/** The camera or the page has closed. */
export function dismissFace() {
  isBusy = false;
}

/** The key of the page that was left for want of a face. It may ask once more before it is gone. */
let left: string | undefined;

/** The user gives up: what waited fails, and he leaves the page that asked. */
export function cancelFace() {
  dismissFace();
  const asked = takeAll();
  rejectAll(asked);
  const shown = navigatorRegistry.visibleRoute();
  // The app may still be starting, or the page that asked have gone.
  if (!shown || !asked.some(({ page }) => page === shown.key)) return;
  if (['ChooseOrg', 'ViewLogin'].includes(shown.routeName)) return;
  left = shown.key;
  if (!navigatorRegistry.goBack()) navigatorRegistry.goPage('ChooseOrg', { loginTag: true });
}

async function showFace() {
  // The user may have signed out while he was asked.
  if (isBusy || waiting.get().length === 0) return;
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
export async function accountBlocked() {
  await nativeBridge.alertInTurn({ title: '账号已封停', msg: '人脸识别失败次数过多，请联系管理员' });
  nativeBridge.showLogin();
}

async function faceRefused({ code, msg, remain_times }: GatewayError) {
  if (Number(code) === ACCOUNT_BLOCKED) {
    accountBlocked();
    return;
  }
  const key = await nativeBridge.alertInTurn({
    title: '人脸识别失败',
    msg: [msg, known`您还有${remain_times}次机会`].filter(Boolean).join('，'),
    buttons: [
      { name: '退出', key: 'cancel' },
      { name: '重新识别', key: 'confirm', textColor: colors.blue },
    ],
  });
  if (key === 'confirm') showFace();
  else cancelFace();
}

async function verifyFace(faceImage: string) {
  const [first] = waiting.get();
  if (!first) return;
  try {
    const answer = await first.resend({ crm_face_photo: encryptFaceImage(faceImage) });
    takeOut(first);
    resendWaiting();
    await nativeBridge.showToast('人脸识别成功', 'success');
    first.resolve(answer);
  } catch (failure) {
    const error = failure as GatewayError;
    if (isFaceCode(error?.code)) {
      faceRefused(error);
      return;
    }
    takeOut(first);
    first.reject(failure);
    // The others would wait for ever.
    verifyFace(faceImage);
  }
}

/**
 * Lets a request that was refused for want of a face wait until the user has shown his; any other failure goes on to
 * the caller.
 */
export function takeRefusal(failure: unknown, resend: Resend, page?: string): Promise<unknown> {
  const refusal = failure as GatewayError;
  if (!isFaceCode(refusal?.code) || (page && page === left)) return Promise.reject(failure);
  return new Promise((resolve, reject) => {
    waiting.get().push({ resolve, reject, resend, refusal, page });
    const code = Number(refusal.code);
    if (code === NO_FACE_YET) registerFace();
    else if (code === SHOW_FACE) showFace();
    else faceRefused(refusal);
  });
}
