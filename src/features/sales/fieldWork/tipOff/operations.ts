import { operation } from '#/shell/sales/operation';
import type { TipOff, TipOffChoices } from './records';

export const tipOffOperations = {
  getRevelationInfo: operation<TipOffChoices, void>(),
  /** Answers what the salesperson is told. */
  submitRevelationInfo: operation<string, TipOff>({ once: ['company_id', 'company_name'] }),
};
