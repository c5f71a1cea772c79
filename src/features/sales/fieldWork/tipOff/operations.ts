import { operation } from '#/shell/sales/operation';
import type { TipOff, TipOffChoices } from './records';

export const tipOffOperations = {
  getRevelationInfo: operation<TipOffChoices, void>(),
  /** Answers what the salesperson is told. Many are about no merchant: then only the words tell them apart. */
  submitRevelationInfo: operation<string, TipOff>({
    once: ['company_id', 'company_name', 'key', 'value'],
  }),
};
