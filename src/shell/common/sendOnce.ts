import { isAxiosError } from 'axios';
import { emit } from '#/platform/events';
import { host } from '#/platform/host';
import { showToast } from './hostDialogs';

export const NETWORK_FAILED = '网络错误, 请稍候再试';
const MAY_BE_DONE = '网络不稳定，可能已提交成功，请先查看记录';

/** The service may have done what it was asked for: only its answer is missing. The user has been told. */
export class Unanswered extends Error {
  override readonly name = 'Unanswered';
  /** Its cause has been reported. */
  readonly logged = true;
  /** Whether the next call finds out by itself what became of this one. */
  looksFirst = false;

  constructor(override readonly cause: unknown) {
    super('The service may have done it');
  }
}

export interface OnceOptions<Answer = unknown> {
  /**
   * Looks for what an earlier call may have stored, and gives it in the form of the answer; nothing where there is none.
   * It must know the very record: what is taken for it won't be sent.
   */
  find?: () => Promise<Answer | undefined>;
}

interface Sending<Answer> extends OnceOptions<Answer> {
  /** Of the operation. */
  name: string;
  /** What it is asked with. */
  params?: object;
  /** Rejects with `Unanswered`, and shows nothing, where the answer is missing. */
  send: () => Promise<Answer>;
  alert: (options: { msg: string }) => void;
}

/** The operations that have once stayed unanswered. */
const doubtful = new Set<string>();

const wasNeverSent = ({ cause }: Unanswered, network: string) =>
  network === 'none' && isAxiosError(cause) && cause.code === 'ERR_NETWORK';

/** So long after the first press of a double press the second one can come, also when the answer was there before it. */
const DOUBLE_PRESS_MS = 500;

/** What was sent a moment ago, by its operation and parameters. */
const recent = new Map<string, Promise<unknown>>();

/**
 * Sends what must not be done twice. The second press of a double press gets the answer of the first. Without an answer it
 * looks whether it was done, or tells the user that it may be.
 */
export function sendOnce<Answer>(sending: Sending<Answer>): Promise<Answer> {
  const key = `${sending.name} ${JSON.stringify(sending.params)}`;
  const earlier = recent.get(key);
  if (earlier) return earlier as Promise<Answer>;
  const answer = sendAndLook(sending);
  const forget = () => recent.get(key) === answer && recent.delete(key);
  recent.set(key, answer);
  setTimeout(forget, DOUBLE_PRESS_MS);
  // What has failed can be sent again at once.
  answer.catch(forget);
  return answer;
}

async function sendAndLook<Answer>({ name, send, alert, find }: Sending<Answer>) {
  const earlier = find && doubtful.has(name) ? await find() : undefined;
  if (earlier !== undefined) return earlier;
  const network = host.device.networkType().catch(() => '');
  try {
    return await send();
  } catch (failure) {
    if (!(failure instanceof Unanswered)) throw failure;
    if (wasNeverSent(failure, await network)) {
      showToast(NETWORK_FAILED, 'info', 2);
      throw failure.cause;
    }
    if (find) {
      doubtful.add(name);
      failure.looksFirst = true;
    }
    const look = await find?.().then(
      answer => ({ answer }),
      () => undefined,
    );
    if (look?.answer !== undefined) return look.answer;
    if (look) showToast(NETWORK_FAILED, 'info', 2);
    else {
      emit('SENT_IN_VAIN');
      alert({ msg: MAY_BE_DONE });
    }
    throw failure;
  }
}
