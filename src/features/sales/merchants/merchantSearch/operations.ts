import { operation } from '#/shell/sales/operation';
import type { StoreCardData } from '#/ui/sales/cards/Store/records';

export const merchantSearchOperations = {
  searchCompany: operation<{ companies?: StoreCardData[]; total?: number }>(),
};
