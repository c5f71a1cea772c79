import { reportFault } from '#/shell/common/reportFault';
import { confirm } from '#/ui/common/popups/confirm';

interface Words {
  /** What wasn't sent. */
  failed: string;
  yes: string;
  no: string;
}

/**
 * Sends what belongs to a visit that is stored already. After each failure the salesperson can have it sent again; gives
 * nothing when he doesn't want that.
 */
export async function trySending<Answer>(
  send: (isAgain: boolean) => Promise<Answer>,
  { failed, ...buttons }: Words,
  isAgain = false,
): Promise<Answer | undefined> {
  try {
    return await send(isAgain);
  } catch (failure) {
    reportFault(failure);
    if (!(await confirm(failed, buttons))) return undefined;
    return trySending(send, { failed, ...buttons }, true);
  }
}
