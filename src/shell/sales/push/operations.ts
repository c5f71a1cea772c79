import type { Id, PageParams } from '#/platform/navigation';
import { operation } from '../operation';

/** A goods line of an after-sale case; the detail pages read more of its fields. */
interface AfterSaleLine {
  company_id?: number | string;
  img?: string;
  receive_price_num?: number | string;
  receive_amount?: number | string;
  [field: string]: unknown;
}

interface AfterSaleRow {
  name?: string;
  pic?: string;
  oiListDeail?: AfterSaleLine[];
}

export const pushOperations = {
  messageMarkRead: operation<unknown, { msg_id?: Id }>({ loading: false }),
  messageDeviceBind: operation<unknown, { registrationID: string; positionId?: Id }>({ loading: false }),
  afterSaleListMiddlePlan: operation<{ rows?: AfterSaleRow[] }, PageParams>(),
};
