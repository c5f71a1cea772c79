import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { MerchantListInfo } from '#/ui/sales/cards/StoreListCard/records';

/** A shop that may become a merchant, or that is one in danger. */
export interface PotentialStore extends Omit<MerchantListInfo, 'comp_id' | 'comp_name' | 'person_name'> {
  id?: Id;
  name?: string;
  person?: string;
  /** The merchant that it is linked to; 0 or missing for none. */
  company_id?: Id;
}

/** The registered merchant that a shop is linked to. */
export const linkedMerchant = ({ company_id }: PotentialStore) =>
  Number(company_id) > 0 ? company_id : undefined;

export interface PotentialStoreDetail {
  info?: PotentialStore & { lat?: Id; lon?: Id };
  /** What the shop needs. */
  sku?: { sku_name?: string; sku_num?: Id }[];
}

export const opportunityOperations = {
  getOpportunitySort: operation<{ sort?: { sort_name: string; is_default?: Id }[] }, void>(),
  getOpportunityStoreList: operation<
    { total?: number; totalv?: number; companines?: PotentialStore[] },
    { compete_type: Id; page: number; sort_name: string; sort_type: Id }
  >(),
  getPotentialCompanyDetail: operation<PotentialStoreDetail, { compete_company_id: Id }>(),
  /** Links a shop to a registered merchant. */
  bindCompeteCompany: operation<unknown, { company_id?: Id; compete_company_id: Id }>({
    once: ['compete_company_id'],
  }),
};
