import type { Id } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';

/** Goods that a merchant wants and that aren't sold yet, as a salesperson has asked for them. */
export interface SourcingRequestRecord {
  id: Id;
  /** In seconds. */
  u_t?: Figure;
  commodity_name?: string;
  sale_class1_name?: string;
  /** Above 0 it goes well, below 0 it doesn't. */
  status?: Id;
  status_desc?: string;
  status_cause?: string;
}

/** The same with all that is known of it. */
export interface SourcingRequestDetail
  extends SourcingRequestRecord,
    Partial<Omit<SourcingItem, 'pms_class1_id'>> {
  commodity_id?: Id;
  /** 1: new goods. */
  commodity_type?: Id;
  demand_type?: Id;
  sale_class1_id?: Id;
  sale_area_id?: Id;
  /** Names of pictures in the store, or their addresses. */
  pictures?: string[];
  /** The merchant that the goods are for. */
  claimer_id?: Id;
  claimer_type?: Id;
  company_info?: SourcingMerchant;
  /** The salesperson who asked for them. */
  creater_id?: Id;
  creater_name?: string;
  modifier_id?: Id;
  modifier_name?: string;
  feedback?: unknown[];
  delete_cause?: string;
  error_code?: number;
  extend?: string;
}

interface SourcingMerchant {
  id?: Id;
  poi_id?: Id;
  corp_id?: Id;
  name?: string;
  person_name?: string;
  phone?: string;
  region?: string;
  address?: string;
  poi_address?: string;
  floor?: Figure;
  lat?: Figure;
  lng?: Figure;
  status?: Id;
  desc?: string;
  extend_type?: Id;
  register_source?: Id;
}

export interface PmsClassRecord {
  id: Id;
  name?: string;
}

/** What the form asks about the goods. */
export interface SourcingItem {
  commodity_name?: string;
  brand?: string;
  pms_class1_id: Id;
  /** What a package holds. */
  specifications?: string;
  /** How many the merchant needs each month. */
  monthly_demand?: string;
  /** The barcode. */
  graphic_code: string;
}

/** What a field of the form may hold. */
export const LONGEST_TEXT = 30;
