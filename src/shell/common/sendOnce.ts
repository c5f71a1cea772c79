import { observable, runInAction } from 'mobx';
import { emit, type SendingEnd } from '#/platform/events';
import { host } from '#/platform/host';
import { hasFailedAtOnce, hasNotConnected } from '#/platform/http';
import { screenChanged } from '#/platform/presses';
import { serviceTime } from '#/platform/serviceClock';
import { confirm } from '#/ui/common/popups/confirm';
import { endSending, mayBeDone, noteSending, removeDoubts } from './doubts';
import { showToast } from './hostDialogs';
import type { Subject } from './subject';

export const NETWORK_FAILED = '网络错误, 请稍候再试';
const MAY_BE_DONE = '网络不稳定，可能已提交成功，请先查看记录';
const SEND_AGAIN = '上次提交可能已成功，请先查看记录。确定要再次提交吗？';

/** The service may have done what it was asked for: only its answer is missing. The user has been told. */
export class Unanswered extends Error {
  override readonly name = 'Unanswered';
  /** Its cause has been reported. */
  readonly logged = true;

  constructor(override readonly cause?: unknown) {
    super('The service may have done it');
  }
}

/**
 * For a form that keeps itself: whether nobody knows what has become of its last sending, since that is on its way or got no
 * answer. Who then leaves the form gives nothing up.
 */
export class Doubt {
  private readonly sending = observable.box<'on its way' | 'unanswered'>();

  get isOpen() {
    return this.sending.get() !== undefined;
  }

  /** The user has looked whether it has arrived. */
  end() {
    if (this.sending.get() === 'unanswered') this.note(undefined);
  }

  async about<Answer>(send: () => Promise<Answer>) {
    this.note('on its way');
    try {
      const answer = await send();
      this.note(undefined);
      return answer;
    } catch (failure) {
      this.note(failure instanceof Unanswered ? 'unanswered' : undefined);
      throw failure;
    }
  }

  private note(sending: 'on its way' | 'unanswered' | undefined) {
    runInAction(() => this.sending.set(sending));
  }
}

/** Tells a form that its input is safe, where no `once` does so: what has stored it may be sent twice. */
export const tellStored = () => emit('SENDING', Promise.resolve('stored'));

interface Sending<Answer> {
  /** Of the operation. */
  name: string;
  /** What it is asked with. */
  params?: object;
  about: Subject;
  /** Whether a normal answer says that it was done. */
  accepts?(answer: Answer): boolean;
  /** The opposite operation: once it is done, a doubt about this one is over, and the other way round. */
  undoes?: string;
  /** Who works now. */
  whoAsks: () => string | undefined;
  /** Rejects with `Unanswered`, and shows nothing, where the answer is missing. */
  send: () => Promise<Answer>;
  alert: (options: { msg: string }) => void;
}

/** What the pages have heard of. */
const toldInVain = new WeakSet<object>();

/** Something was sent in vain: what shows is loaded again, once for each failure. */
export function tellInVain(failure?: unknown) {
  if (failure instanceof Object) {
    if (toldInVain.has(failure)) return;
    toldInVain.add(failure);
  }
  emit('SENT_IN_VAIN');
}

/** What is under way, by its operation and parameters. */
const underWay = new Map<string, Promise<unknown>>();

/** Settles with what is under way; missing where nothing is. */
export const allSent = () => (underWay.size > 0 ? Promise.allSettled(underWay.values()) : undefined);

/**
 * Sends what must not be done twice. A second press gets the answer of the first. Without an answer the user is told that
 * it may be done, and then the same isn't sent again unasked, also not after the phone has ended the app.
 */
export function sendOnce<Answer>(sending: Sending<Answer>): Promise<Answer> {
  const key = `${sending.name} ${JSON.stringify(sending.params)}`;
  const earlier = underWay.get(key);
  if (earlier) return earlier as Promise<Answer>;
  const answer = askAndSend(sending).finally(() => {
    underWay.delete(key);
    screenChanged();
  });
  underWay.set(key, answer);
  emit('SENDING', endOf(answer, sending));
  const user = sending.whoAsks();
  // Whoever works here now has sent nothing.
  const inVain = (failure?: unknown) => user === sending.whoAsks() && tellInVain(failure);
  answer.then(given => isDone(sending, given) || inVain(), inVain);
  return answer;
}

const isDone = <Answer>({ accepts }: Sending<Answer>, answer: Answer) => accepts?.(answer) ?? true;

const endOf = <Answer>(answer: Promise<Answer>, sending: Sending<Answer>) =>
  answer.then(
    (given): SendingEnd => (isDone(sending, given) ? 'stored' : 'refused'),
    (failure): SendingEnd => (failure instanceof Unanswered ? 'doubtful' : 'refused'),
  );

async function askAndSend<Answer>(sending: Sending<Answer>) {
  const { name, about, undoes, whoAsks, send, alert } = sending;
  const user = whoAsks();
  const asked = { name, about, user };
  if ((await mayBeDone(asked)) && !(await confirm(SEND_AGAIN, { yes: '再次提交' }))) throw new Unanswered();

  const doubt = { ...asked, at: serviceTime() };
  await noteSending(doubt);
  const network = host.device.networkType().catch(() => '');
  const begin = performance.now();
  try {
    const answer = await send();
    await endSending(doubt, true);
    if (undoes && isDone(sending, answer)) await removeDoubts({ name: undoes, about, user });
    return answer;
  } catch (failure) {
    const isUnanswered = failure instanceof Unanswered;
    const isUnsent =
      isUnanswered &&
      (hasNotConnected(failure.cause) ||
        (hasFailedAtOnce(failure.cause, begin) && (await network) === 'none'));
    await endSending(doubt, !isUnanswered || isUnsent);
    if (isUnsent) {
      showToast(NETWORK_FAILED, 'info', 2);
      throw failure.cause;
    }
    if (isUnanswered && user === whoAsks()) alert({ msg: MAY_BE_DONE });
    throw failure;
  }
}
