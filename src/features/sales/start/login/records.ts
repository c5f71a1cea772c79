import { isYes } from '#/platform/numbers';

/** A picture of a text that only people can read. */
export interface Captcha {
  verify_img?: string;
  /** Tells the service which picture was shown. */
  verify_code_key?: string;
}

/** The integrity pledge of a position. */
export interface Pledge {
  id?: number | string;
  is_read?: number | boolean;
  clause_title?: string;
  /** HTML. */
  content?: string;
  /** Who pledges. */
  name?: string;
  email?: string;
  promise_time?: string;
  /** The seconds until it can be accepted. */
  count_down?: number;
}

export const isRead = ({ is_read }: Pledge) => isYes(is_read);
