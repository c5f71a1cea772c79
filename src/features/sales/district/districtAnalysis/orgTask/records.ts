export interface Organisation {
  org_id?: number | string;
  org_name?: string;
  org_path?: string;
  org_path_name?: string;
}

/** What all salespeople of an organisation have reached. */
export interface Totals {
  total_reward_value?: number | string;
  total_complete_count?: number | string;
  total_item_count?: number | string;
}

/** An organisation with those below it. */
export interface OrganisationAnswer extends Organisation, Totals {
  org_list?: Organisation[];
}

export interface Receiver {
  bd_name?: string;
  role_name?: string;
  sale_code?: string;
  position_id?: number | string;
  complete_count?: number | string;
  item_count?: number | string;
  reward_value?: number | string;
}

export interface ReceiversAnswer extends Totals {
  receiver_list?: Receiver[];
}
