import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { PmsClassRecord, SourcingItem, SourcingRequestRecord } from './records';

export const goodsSourcingOperations = {
  /** Without a `claimer_id` the requests for all merchants. */
  getCommodityHistory: operation<
    { items?: SourcingRequestRecord[] },
    { claimer_id?: Id; creater_id?: Id; page_size: number; current_page: number }
  >(),
  getCommodityDetail: operation<{ claimer_id?: Id }, { id: Id }>({ loading: false }),
  getPmsClassAll: operation<PmsClassRecord[], void>(),
  /** Answers the ids of the new requests. */
  addNewnGood: operation<
    { ids?: Id[] },
    {
      claimer_id?: Id;
      items: (SourcingItem & { commodity_type: 1; sale_class1_id: -1; pictures?: string[] })[];
    }
  >({ once: true }),
};
