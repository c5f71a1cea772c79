import { userWork } from '#/shell/sales/userWork';
import type { AssessmentSummary } from './records';

/** What the user saw last, to look at until the new figures are here. */
export const lastSummary = userWork.heldForUser<AssessmentSummary>(() => ({}));
