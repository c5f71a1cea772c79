import type { Id } from '#/platform/navigation';

/** Somebody at a company that may become a merchant. */
export interface Customer {
  id?: Id;
  person_name?: string;
  phone?: string;
  email?: string;
  department?: string;
  job?: string;
  key_desc?: string;
  company_id?: Id;
  company_name?: string;
  company_address?: string;
  /** What was typed in addition to the address from the map. */
  address?: string;
  /** Latitude and longitude; as sent, by their names. */
  company_location?: readonly Id[] | { lat?: Id; lon?: Id };
  company_type?: { code: Id; name: string }[];
  company_main_products?: string;
  status?: string;
  /** 1: has become a merchant, 2: is followed up, 3: given up. */
  status_code?: Id;
  c_t?: string;
  bd_name?: string;
  position_id?: Id;
}

export interface SentCustomer extends Omit<Customer, 'id' | 'email'> {
  kp_id?: Id;
  kp_email?: string;
}

export interface CustomerVisit {
  id?: Id;
  company_name?: string;
  c_t?: string;
  visit_reason?: string | string[];
  visit_content?: string;
  visit_images?: string[];
  /** Of a call: 0 when nobody answered. */
  status?: Id;
  bd_name?: string;
}

export interface CustomerCall {
  kp_id?: Id;
  visit_person_name?: string;
  visit_person_phone?: string;
  date_key: string;
  status: 0 | 1;
  /** In seconds. */
  duration: number;
  visit_reason?: string[];
  visit_content?: string;
}

/** 1 where they are open. */
export interface VisitSwitches {
  kp_visit_is_on?: Id;
  kp_telephone_visit_is_on?: Id;
}
