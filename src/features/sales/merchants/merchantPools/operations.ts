import { operation } from '#/shell/sales/operation';
import type { StoreCardData } from '#/ui/sales/cards/Store/records';
import type { MerchantListInfo } from '#/ui/sales/cards/StoreListCard/records';
import type { FilterMenuRecord } from '../../blocks/merchantFilter/menus';
import type { MerchantRecord } from '../../blocks/operations';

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

export const merchantPoolsOperations = {
  getStoreHistory: operation<{ total?: number; list?: DayMerchant[] }>({ asSalesperson: true }),
  searchGetTags: operation<ConditionTag[]>(),
  searchGetCompanyList: operation<{ companies?: MerchantRecord[] }>(),
  /** The filters of merchants who order less and less, or no more. */
  getLostFilterList: operation<FilterMenuRecord>({ loading: false }),
  getLostCompanyList: operation<{ total?: number; companies?: StoreCardData[] }>({ loading: false }),
};
