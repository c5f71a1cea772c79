import { on } from '#/platform/events';
import type { AssessmentSummary } from './records';

let last: AssessmentSummary = {};
on('SIGNED_IN', ({ isAnotherUser }) => {
  if (isAnotherUser) last = {};
});

/** What the user saw last, to look at until the new figures are here. */
export const lastSummary = {
  get: () => last,
  set(summary: AssessmentSummary) {
    last = summary;
  },
};
