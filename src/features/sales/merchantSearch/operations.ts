/*
 * Declares the merchant search, whose answer may lack either field.
 */
import type { StoreCardData } from '#/common-components/cards/Store';
import { operation } from '#/shell/sales/operation';

export const merchantSearchOperations = {
  searchCompany: operation<{ companies?: StoreCardData[]; total?: number }>(),
};
