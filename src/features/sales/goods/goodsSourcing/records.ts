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
