import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { Point } from '#/shell/sales/position';
import type { StoreCardData } from '#/ui/sales/cards/Store/records';
import type { MerchantListInfo } from '#/ui/sales/cards/StoreListCard/records';
import type { MerchantFilter } from '../../blocks/merchantFilter/MerchantFilter';
import type { FilterMenuRecord } from '../../blocks/merchantFilter/menus';
import type { MerchantRecord } from '../../blocks/operations';
import type { SalespersonRecord } from '../../blocks/salespeople/operations';
import type { SeaMenuRecord } from './seaMenu';

/** A merchant with what he ordered on a day. */
interface DayMerchant extends MerchantListInfo {
  company_id?: number;
  company_name?: string;
  show_order_amount?: number;
}

/** A part of the merchants that meet a condition. */
export interface ConditionTag {
  id?: number;
  filter_name: string;
}

interface PageQuery {
  limit: number;
  offset: number;
}

/** A salesperson whom merchants can be assigned to. */
interface Assignee extends SalespersonRecord {
  /** How many merchants are his own, and how many may be. */
  private_count?: number;
  max_private_count?: number;
}

export const merchantPoolsOperations = {
  /** The older menus for merchants of nobody. */
  getFilterMenuBySeaType: operation<SeaMenuRecord, { comp_type: 3; is_new: 1 }>(),
  getBdListForAssign: operation<{ list?: Assignee[]; maxNum?: number }, void>(),
  getStoreHistory: operation<
    { total?: number; list?: DayMerchant[] },
    PageQuery & { start_date: string; end_date: string; pool_type?: Id; data_type?: Id }
  >({ asSalesperson: true }),
  searchGetTags: operation<ConditionTag[], { es_item_id: Id }>(),
  searchGetCompanyList: operation<
    { companies?: MerchantRecord[] },
    PageQuery & { block_ids: (Id | undefined)[] }
  >(),
  /** The filters of merchants who order less and less, or no more. */
  getLostFilterList: operation<FilterMenuRecord, void>({ loading: false }),
  getLostCompanyList: operation<
    { total?: number; companies?: StoreCardData[] },
    PageQuery & MerchantFilter['params'] & { point: Point }
  >({ loading: false }),
};
