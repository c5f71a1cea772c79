import type { Id, PageParams } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';

/** 1 to-dos, 2 notices, 3 announcements. */
interface UnreadCount {
  category?: number | string;
  count?: number | string;
}

export interface Message {
  msg_id?: number | string;
  title?: string;
  alert?: string;
  /** In seconds. */
  timestamp?: number | string;
  has_read?: number | string;
  /** 3 leads to a page. */
  push_type?: number | string;
  page?: string;
  params?: PageParams;
}

export interface MessageDays {
  /** `date` has eight digits. */
  msg_list?: { date?: number | string; content?: Message[] }[];
  /** What the next days are asked for by. */
  last_stamp?: number | string;
}

export const messageOperations = {
  messageGetUnReadCount: operation<{ items?: UnreadCount[] }, void>({ loading: false }),
  messageGetListByUserId: operation<MessageDays, { category: Id; size: number; since: Id }>(),
};
