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

interface Queue {
  waiting: Waiting[];
  /** Whether the user is being asked for his face: whatever is refused meanwhile waits for the outcome. */
  isAsking: boolean;
}

function rejectAll({ waiting }: Queue) {
  const rejected = waiting.splice(0);
  for (const { reject, refusal } of rejected) reject(refusal);
  return rejected;
}

/** None is ever sent in the name, or with the face, of the next user: he has a queue of his own. */
const latest = userWork.heldForSignIn<Queue>(() => ({ waiting: [], isAsking: false }), rejectAll);

/** Sends all waiting requests again, now that the gateway knows the face. */
export function resendWaiting(queue = latest.get()) {
  queue.isAsking = false;
  for (const { resolve, reject, resend, page } of queue.waiting.splice(0)) {
    resend()
      .catch(failure => takeRefusal(failure, resend, page))
      .then(resolve, reject);
  }
}

/** The key of the page that was left for want of a face. It may ask once more before it is gone. */
let left: string | undefined;

/** The user gives up: what waited fails, and he leaves the page that asked. */
export function cancelFace(queue = latest.get()) {
  queue.isAsking = false;
  const asked = rejectAll(queue);
  const shown = navigatorRegistry.visibleRoute();
  // The app may still be starting, or the page that asked have gone.
  if (!shown || !asked.some(({ page }) => page === shown.key)) return;
  if (['ChooseOrg', 'ViewLogin'].includes(shown.routeName)) return;
  left = shown.key;
  if (!navigatorRegistry.goBack()) navigatorRegistry.goPage('ChooseOrg', { loginTag: true });
}

async function showFace(queue: Queue) {
  const { faceImage } = await host.face('verify').catch(() => ({ faceImage: undefined }));
  if (faceImage) verifyFace(queue, faceImage);
  else cancelFace(queue);
}

/** Nobody may try again. */
export async function accountBlocked() {
  await nativeBridge.alertInTurn({ title: '账号已封停', msg: '人脸识别失败次数过多，请联系管理员' });
  nativeBridge.showLogin();
}

async function faceRefused(queue: Queue, { code, msg, remain_times }: GatewayError) {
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
  // The session may have run out while he was asked.
  if (key === 'confirm' && queue.waiting.length > 0) showFace(queue);
  else cancelFace(queue);
}

async function verifyFace(queue: Queue, faceImage: string) {
  const [first] = queue.waiting;
  if (!first) {
    queue.isAsking = false;
    return;
  }
  try {
    const answer = await first.resend({ crm_face_photo: encryptFaceImage(faceImage) });
    queue.waiting.shift();
    resendWaiting(queue);
    await nativeBridge.showToast('人脸识别成功', 'success');
    first.resolve(answer);
  } catch (failure) {
    const error = failure as GatewayError;
    if (isFaceCode(error?.code)) {
      faceRefused(queue, error);
      return;
    }
    queue.waiting.shift();
    first.reject(failure);
    // The others would wait for ever.
    verifyFace(queue, faceImage);
  }
}

function askForFace(queue: Queue, refusal: GatewayError) {
  queue.isAsking = true;
  const code = Number(refusal.code);
  if (code === NO_FACE_YET) nativeBridge.jumpToModule('V-IRE', 'ViewFaceView');
  else if (code === SHOW_FACE) showFace(queue);
  else faceRefused(queue, refusal);
}

/**
 * Lets a request that was refused for want of a face wait until the user has shown his; any other failure goes on to
 * the caller.
 */
export function takeRefusal(failure: unknown, resend: Resend, page?: string): Promise<unknown> {
  const refusal = failure as GatewayError;
  if (!isFaceCode(refusal?.code) || (page && page === left)) return Promise.reject(failure);
  return new Promise((resolve, reject) => {
    const queue = latest.get();
    queue.waiting.push({ resolve, reject, resend, refusal, page });
    if (!queue.isAsking) askForFace(queue, refusal);
  });
}
