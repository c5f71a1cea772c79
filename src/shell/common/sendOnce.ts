import { isAxiosError } from 'axios';
import { emit } from '#/platform/events';
import { host } from '#/platform/host';
import { altering } from '#/platform/presses';
import { confirm } from '#/ui/common/popups/confirm';
import { showToast } from './hostDialogs';
import { isSameSubject, type Subject } from './subject';

export const NETWORK_FAILED = '网络错误, 请稍候再试';
const MAY_BE_DONE = '网络不稳定，可能已提交成功，请先查看记录';
const SEND_AGAIN = '上次提交可能已成功，请先查看记录。确定要再次提交吗？';

/**
 * The service may have done what it was asked for: only its answer is missing. The user has been told, or looks first
 * whether it was done.
 */
export class Unanswered extends Error {
  override readonly name = 'Unanswered';
  /** Its cause has been reported. */
  readonly logged = true;

  constructor(override readonly cause?: unknown) {
    super('The service may have done it');
  }
}

export interface OnceOptions<Answer = unknown> {
  /**
   * Looks for what an earlier call may have stored, and gives it in the form of the answer; nothing where there is none.
   * It must know the very record: what is taken for it won't be sent.
   */
  find?: () => Promise<Answer | undefined>;
  /** Whether to look first: it may have been sent just before the phone ended the app. */
  mayBeStored?: boolean;
}

interface Sending<Answer> extends OnceOptions<Answer> {
  /** Of the operation. */
  name: string;
  /** What it is asked with. */
  params?: object;
  about: Subject;
  /** Who asks. */
  user: string | undefined;
  /** Rejects with `Unanswered`, and shows nothing, where the answer is missing. */
  send: () => Promise<Answer>;
  alert: (options: { msg: string }) => void;
}

interface Doubt extends Pick<Sending<unknown>, 'name' | 'about' | 'user'> {
  /** A look has found nothing. It may have come too early, so the next one is worth it, but no question. */
  isUnlikely: boolean;
}

/** What has stayed unanswered, from whichever page. */
let doubtful: readonly Doubt[] = [];

const wasNeverSent = ({ cause }: Unanswered, network: string) =>
  network === 'none' && isAxiosError(cause) && cause.code === 'ERR_NETWORK';

/** What is under way, by its operation and parameters. */
const underWay = new Map<string, Promise<unknown>>();

/**
 * Sends what must not be done twice. A second press gets the answer of the first. Without an answer it looks whether it
 * was done, or tells the user that it may be, and then the same isn't sent again unasked.
 */
export function sendOnce<Answer>(sending: Sending<Answer>): Promise<Answer> {
  const key = `${sending.name} ${JSON.stringify(sending.params)}`;
  const earlier = underWay.get(key);
  if (earlier) return earlier as Promise<Answer>;
  emit('SENDING', true);
  const answer = altering(() => sendAndLook(sending)).finally(() => underWay.delete(key));
  underWay.set(key, answer);
  answer.then(
    () => emit('SENDING', false),
    () => {},
  );
  return answer;
}

async function sendAndLook<Answer>(sending: Sending<Answer>) {
  const { name, about, user, send, alert, find, mayBeStored } = sending;
  const isSame = (other: Doubt) =>
    other.name === name && other.user === user && isSameSubject(other.about, about);
  const settle = () => {
    doubtful = doubtful.filter(other => !isSame(other));
  };
  const doubts = doubtful.filter(isSame);
  if (doubts.length > 0 || mayBeStored) {
    const earlier = await find?.();
    const isSettled = earlier !== undefined || doubts.every(({ isUnlikely }) => isUnlikely);
    if (!isSettled && !(await confirm(SEND_AGAIN, { yes: '再次提交' }))) throw new Unanswered();
    settle();
    if (earlier !== undefined) return earlier;
  }
  const network = host.device.networkType().catch(() => '');
  try {
    return await send();
  } catch (failure) {
    if (!(failure instanceof Unanswered)) throw failure;
    if (wasNeverSent(failure, await network)) {
      showToast(NETWORK_FAILED, 'info', 2);
      throw failure.cause;
    }
    const look = await find?.().then(
      answer => ({ answer }),
      () => undefined,
    );
    if (look?.answer !== undefined) return look.answer;
    doubtful = [...doubtful, { name, about, user, isUnlikely: look !== undefined }];
    if (look) showToast(NETWORK_FAILED, 'info', 2);
    else {
      emit('SENT_IN_VAIN');
      alert({ msg: MAY_BE_DONE });
    }
    throw failure;
  }
}
