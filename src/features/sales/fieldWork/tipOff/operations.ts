import { operation } from '#/shell/sales/operation';
import type { TipOffChoices } from './records';

export const tipOffOperations = {
  getRevelationInfo: operation<TipOffChoices>(),
  /** Answers what the salesperson is told. */
  submitRevelationInfo: operation<string>({ once: true }),
};
