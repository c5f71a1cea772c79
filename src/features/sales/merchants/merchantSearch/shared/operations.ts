import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { StoreCardData } from '#/ui/sales/cards/Store/records';

/** A salesperson with the figures of his day. */
export interface FoundSalesperson {
  bd_id?: Id;
  bd_name?: string;
  position_id?: Id;
  role_code?: Id;
  org_name?: string;
  company_new?: number;
  company_resur?: number;
  day_live?: number;
  sku_avg?: number;
  all_money?: number;
  /** The figure that is shown large. */
  filter?: string;
}

/** What was found of one kind. */
export interface FoundGroup<Row> {
  name?: string;
  sub_name?: string;
  list?: Row[];
}

export const searchOperations = {
  searchCompBySaler: operation<FoundGroup<StoreCardData>[]>({ asSalesperson: true }),
  searchCustomersByManager: operation<FoundGroup<StoreCardData>[]>(),
  /** Places that are no merchants yet. */
  searchPoiBySaler: operation<FoundGroup<StoreCardData>>(),
  searchSalesByManager: operation<FoundGroup<FoundSalesperson>>(),
  /** Merchants that get a delivery today. */
  searchCompanyTmsList: operation<StoreCardData[]>({ asSalesperson: true }),
};
