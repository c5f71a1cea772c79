import { autorun, untracked } from 'mobx';
import type { Answer } from '#/shell/common/Answer';

const isHere = ({
  isKnown,
  isLoading,
  hasFailed,
}: Pick<Answer<unknown>, 'isKnown' | 'isLoading' | 'hasFailed'>) => isKnown && !isLoading && !hasFailed;

/**
 * Runs the step when what the page has loaded is there. Without a network that is after a later load of the answers' own.
 * The returned function tells that the page has begun to load them.
 */
export function followLoads(
  page: { untilUnmount: (stop: () => void) => void },
  answers: readonly Parameters<typeof isHere>[0][],
  step: () => void,
) {
  let isDue = false;
  const follow = () => {
    // All are read each time: it runs again when one of them changes.
    const areHere = !answers.map(isHere).includes(false);
    if (!isDue || !areHere) return;
    isDue = false;
    untracked(step);
  };
  page.untilUnmount(autorun(follow));
  return () => {
    isDue = true;
  };
}
