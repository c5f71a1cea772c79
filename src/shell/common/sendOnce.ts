import { isAxiosError } from 'axios';
import { emit } from '#/platform/events';
import { host } from '#/platform/host';
import { altering } from '#/platform/presses';
import { serviceTime } from '#/platform/serviceClock';
import { confirm } from '#/ui/common/popups/confirm';
import { doubtAbout, endSending, noteSending, removeDoubts } from './doubts';
import { showToast } from './hostDialogs';
import type { Subject } from './subject';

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

export interface OnceOptions<Answer = unknown, Sent = never> {
  /**
   * Looks for what an earlier call may have stored, and gives it in the form of the answer; nothing where there is none.
   * It must know the very record: what is taken for it won't be sent. Records that are older than `since` are others.
   */
  find?: (sent: Sent, since: number) => Promise<Answer | undefined>;
  /** Sends nothing, and gives what an earlier call has stored after all; mostly nothing. */
  onlyLooks?: boolean;
}

interface Sending<Answer> extends OnceOptions<Answer> {
  /** Of the operation. */
  name: string;
  /** What it is asked with. */
  params?: object;
  /** What of that may be written down. */
  noted?: object;
  about: Subject;
  /** The opposite operation: once it is done, a doubt about this one is over, and the other way round. */
  undoes?: string;
  /** Who asks. */
  user: string | undefined;
  /** Rejects with `Unanswered`, and shows nothing, where the answer is missing. */
  send: () => Promise<Answer>;
  alert: (options: { msg: string }) => void;
}

/** So long a slow service may still be storing what it was sent: that a look finds nothing proves nothing. */
const STORING_MS = 60_000;
/** The times of records have no seconds. */
const wholeMinute = (time: number) => time - (time % 60_000);

const wasNeverSent = ({ cause }: Unanswered, network: string) =>
  network === 'none' && isAxiosError(cause) && cause.code === 'ERR_NETWORK';

/** What is under way, by its operation and parameters. */
const underWay = new Map<string, Promise<unknown>>();

/**
 * Sends what must not be done twice. A second press gets the answer of the first. Without an answer it looks whether it
 * was done, or tells the user that it may be, and then the same isn't sent again unasked, also not after the phone has
 * ended the app.
 */
export function sendOnce<Answer>(sending: Sending<Answer>): Promise<Answer | undefined> {
  if (sending.onlyLooks) return arrived(sending);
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

/** What has arrived of an earlier call whose answer is missing. */
async function arrived<Answer>({ find, ...asked }: Sending<Answer>) {
  const doubt = await doubtAbout(asked);
  const answer = doubt && (await find?.(doubt.sent as never, wholeMinute(doubt.at)));
  if (answer !== undefined) await removeDoubts(asked);
  return answer;
}

async function mayBeSent<Answer>(sending: Sending<Answer>) {
  const doubt = await doubtAbout(sending);
  const isOpen = doubt && (!sending.find || serviceTime() - doubt.at < STORING_MS);
  return !isOpen || (await confirm(SEND_AGAIN, { yes: '再次提交' }));
}

async function sendAndLook<Answer>(sending: Sending<Answer>) {
  const earlier = await arrived(sending);
  if (earlier !== undefined) return earlier;
  if (!(await mayBeSent(sending))) throw new Unanswered();

  const { name, about, user, params = {}, noted = params, undoes, send, alert } = sending;
  const doubt = { name, about, user, at: serviceTime(), sent: noted };
  await noteSending(doubt);
  const network = host.device.networkType().catch(() => '');
  try {
    const answer = await send();
    await endSending(doubt, true);
    if (undoes) await removeDoubts({ name: undoes, about, user });
    return answer;
  } catch (failure) {
    const isUnanswered = failure instanceof Unanswered;
    const isUnsent = isUnanswered && wasNeverSent(failure, await network);
    await endSending(doubt, !isUnanswered || isUnsent);
    if (!isUnanswered) throw failure;
    if (isUnsent) {
      showToast(NETWORK_FAILED, 'info', 2);
      throw failure.cause;
    }
    const found = await arrived(sending).catch(() => undefined);
    if (found !== undefined) return found;
    emit('SENT_IN_VAIN');
    alert({ msg: MAY_BE_DONE });
    throw failure;
  }
}
