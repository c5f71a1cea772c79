import { operation } from '#/shell/sales/operation';
import type { AssessmentSummary } from '../records';

/** Where the user stands against his targets. */
export const summaryOperations = { getDeduction: operation<AssessmentSummary>() };
