import { operation } from '#/shell/sales/operation';
import type { AssessmentSummary } from '../records';

/** Where the user stands against his targets; for the "entrance" to them only in a line. */
export const summaryOperations = { getDeduction: operation<AssessmentSummary, { action?: 'entrance' }>() };
