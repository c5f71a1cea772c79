import { emit } from '#/platform/events';
import { confirm } from '#/ui/common/popups/confirm';
import { reportFault } from './reportFault';
import { Unanswered } from './sendOnce';

const SEND_AGAIN = '上次提交可能已成功，请先查看记录。确定要再次提交吗？';

/**
 * For what a press sends: further presses are ignored while it runs, and a refusal ends it quietly. After a missing
 * answer, which may mean that it was done, the same is only sent again when the user insists.
 */
export function submitOnce<Args extends unknown[]>(submit: (...args: Args) => Promise<unknown>) {
  let running = false;
  /** What was sent and may have arrived. A row that has been loaded since is another one. */
  let doubtful: Args[] = [];
  // Buttons hand over the press as well.
  const isSame = (one: Args, other: Args) =>
    one.slice(0, submit.length).every((member, place) => member === other[place]);

  return async (...args: Args) => {
    if (running) return;
    running = true;
    try {
      const others = doubtful.filter(sent => !isSame(sent, args));
      if (others.length < doubtful.length && !(await confirm(SEND_AGAIN, { yes: '再次提交' }))) return;
      doubtful = others;
      await submit(...args);
    } catch (failure) {
      if (failure instanceof Unanswered && !failure.looksFirst) doubtful.push(args);
      reportFault(failure);
      emit('SENT_IN_VAIN');
    } finally {
      running = false;
    }
  };
}
