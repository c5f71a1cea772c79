import { reportFault } from '#/shell/common/reportFault';
import { Unanswered } from '#/shell/common/sendOnce';
import { confirm } from '#/ui/common/popups/confirm';

interface Words {
  /** What wasn't sent. */
  failed: string;
  /** The same when nobody knows: only the answer is missing. */
  unclear: string;
  yes: string;
  no: string;
}

/**
 * Sends what belongs to a visit that is stored already. After each failure the salesperson can have it sent again; gives
 * nothing when he doesn't want that.
 */
export async function trySending<Answer>(
  send: (isAgain: boolean) => Promise<Answer>,
  words: Words,
  isAgain = false,
): Promise<Answer | undefined> {
  try {
    return await send(isAgain);
  } catch (failure) {
    reportFault(failure);
    const isUnclear = failure instanceof Unanswered;
    // Without a cause, he was asked already whether to send it again.
    if (isUnclear && !failure.cause) return undefined;
    const { failed, unclear, ...buttons } = words;
    if (!(await confirm(isUnclear ? unclear : failed, buttons))) return undefined;
    return trySending(send, words, true);
  }
}
