import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { AfterSaleListRow } from '../afterSales/shared/historyRecords';
import type { SupplierLine } from './SupplierLineCard';
import type { OrderInfo } from './shared/records';

/** A step of an order on its way. */
interface TrackEntry {
  note?: string;
  datetime?: string;
  /** Whether a map shows where the goods are. */
  show_map?: unknown;
}

export interface OrderTrack {
  order_trace?: TrackEntry[];
  tms?: {
    status_name?: string;
    expect_delivery_time?: string;
    /** Who carries the goods. The service spells it so. */
    logistics_campany?: string;
    /** The address of the map. */
    tms_host?: string;
  };
  driver_info?: { deliverer_name?: string; deliverer_phone?: string };
}

interface OrderKeys {
  order_id: Id;
  company_id: Id;
}

export const orderOperations = {
  getOrderPath: operation<OrderTrack, OrderKeys>({ asSalesperson: true }),
  fetchOrderDetail: operation<OrderInfo, OrderKeys>({ asSalesperson: true }),
  /** Sends a code to the merchant's phone, which proves that he wants the order. */
  sendMsg: operation<unknown, { company_id: Id }>(),
  verifyMsg: operation<unknown, OrderKeys & { code: string }>({ once: ['order_id'] }),
  /** `code` 0: `msg` tells why nothing of the order can be sent back. */
  checkOrderCanAfterSale: operation<{ code?: number | string; msg?: string }, OrderKeys>(),
  getSupplierList: operation<SupplierLine[], OrderKeys>(),
  /** All that was sent back of a merchant's orders. */
  afterSaleList: operation<{ rows?: AfterSaleListRow[] }, { company_id: Id; page: number; per_page: number }>(
    { loading: false },
  ),
};
