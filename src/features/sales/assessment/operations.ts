import { operation } from '#/shell/sales/operation';
import type { AssessmentSummary } from './records';

export const assessmentOperations = {
  getDeduction: operation<AssessmentSummary>(),
};
