import { operation } from '#/shell/sales/operation';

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

export const orderOperations = { getOrderPath: operation<OrderTrack>() };
