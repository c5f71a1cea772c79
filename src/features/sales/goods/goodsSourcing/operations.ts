import type { GoodsSku } from '#/features/sales/blocks/goods/records';
import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { PmsClassRecord, SourcingItem, SourcingRequestDetail, SourcingRequestRecord } from './records';

interface Place {
  poi_id: Id;
}

export const goodsSourcingOperations = {
  /** Without a `claimer_id` the requests for all merchants. */
  getCommodityHistory: operation<
    { items?: SourcingRequestRecord[] },
    { claimer_id?: Id; creater_id?: Id; page_size: number; current_page: number }
  >(),
  getCommodityDetail: operation<SourcingRequestDetail, { id: Id }>({ loading: false }),
  /** The classes that goods are sold in; those that can be asked for are the next ones. */
  getSaleClassList: operation<PmsClassRecord[], void>(),
  getPmsClassAll: operation<PmsClassRecord[], void>(),
  /** Answers the ids of the new requests. */
  addNewnGood: operation<
    { ids?: Id[] },
    {
      claimer_id?: Id;
      items: (SourcingItem & { commodity_type: 1; sale_class1_id: -1; pictures?: string[] })[];
    }
  >({ once: ['claimer_id', 'commodity_name'] }),

  /** The goods that a place needs. */
  listDemandSku: operation<GoodsSku[], Place>(),
  addDemandSku: operation<unknown, Place & { sku_ids: Id[] }>(),
  delDemandSku: operation<unknown, Place & { sku_ids: Id[] }>(),
  /** The goods that it may need as well. */
  searchGoods: operation<GoodsSku[], Place & { keyword: string }>(),
};
