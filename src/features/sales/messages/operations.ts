/*
 * Declares the call for unread messages, counted by category, with `loading` switched off.
 */
import { operation } from '#/shell/sales/operation';

/** 1 to-dos, 2 notices, 3 announcements. */
export interface UnreadCount {
  /**
   * May be a number or text, so convert it before comparing.
   */
  category?: number | string;
  count?: number | string;
}

export const messageOperations = {
  messageGetUnReadCount: operation<{ items?: UnreadCount[] }>({ loading: false }),
};
