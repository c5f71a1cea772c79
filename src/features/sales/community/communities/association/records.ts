import type { Id } from '#/platform/navigation';

/** What is known of a merchant that could become a community. */
export interface MerchantAsCommunity {
  company_name?: string;
  address?: string;
  /** The leader's name. */
  group_name?: string;
  id_card?: string;
  phone?: string;
}

export interface ProposedCommunity extends Omit<MerchantAsCommunity, 'company_name'> {
  company_id?: Id;
  hl_name: string;
  hl_org_id: Id;
  /** "1" where its orders are handed out at the merchant's. */
  is_fulfill: '0' | '1';
}

export interface OrganisationNode {
  id: Id;
  element_name: string;
  children?: OrganisationNode[];
}
