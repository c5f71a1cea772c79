import { operation } from '#/shell/sales/operation';
import type { StoreCardData } from '#/ui/sales/cards/Store/records';

export const merchantListOperations = {
  /** Places that are no merchants yet. */
  getPoiListV3: operation<{ companies?: StoreCardData[]; total?: number }>({ loading: false }),
  /** The merchant whose visit is under way; 0 when none is. */
  getVisitStatus: operation<{ company_id?: number }, void>({ loading: false }),
};
