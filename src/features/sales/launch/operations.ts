import { operation } from '#/shell/sales/operation';

/** A full-screen advertisement. */
export interface Advertisement {
  is_on?: number | string | boolean;
  /** It shows once in each. */
  period?: number | string;
  ad_img?: string;
  /** Seconds that it stays. */
  ad_time?: number | string;
  /** 1 lets the user skip it. */
  can_skip?: number | string;
  /** A web address, or a link to a page of the app. */
  click_url?: string;
}

export const launchOperations = { advertise: operation<Advertisement>({ loading: false }) };
