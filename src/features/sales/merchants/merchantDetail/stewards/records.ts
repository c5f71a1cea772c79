interface Steward {
  driver_num?: string;
  driver_name?: string;
  head_img?: string;
  /** From 0 to 5. */
  star?: number;
  /** How many merchants he looks after. */
  company_count?: number;
  /** Whether he can take one more. */
  is_bind?: boolean;
}

export interface StewardListItem extends Steward {
  /** Services in the last 30 days; a single steward's record spells it differently. */
  service_times_30?: number;
}

export interface StewardInfo extends Steward {
  server_times_of_30?: number;
  driver_phone?: string;
  car_type_name?: string;
  /** 1: he looks after the merchant that was asked about. */
  bind_status?: number;
}

export interface BoundMerchant {
  company_id?: number | string;
  company_name?: string;
  address?: string;
}
