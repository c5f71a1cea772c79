import type { Id } from '#/platform/navigation';
import type { ServerButton, ServerQuota } from './widgets/serverRecords';

/** Counts of a day's deliveries: of merchants, or of task bills by what they wait for. */
export interface DeliveryInfo {
  totalNum?: number;
  completeNum?: number;
  noCompleteNum?: number;
  noSignNum?: number;
  noCheckNum?: number;
  noDeliveryNum?: number;
  noPickUpNum?: number;
  noPayNum?: number;
}

/** One driver's task bill, as those see it who look after him. */
export interface MonitorTaskbillCard {
  header_info?: {
    driverName?: string;
    batchName?: string;
    taskbillNo?: string;
    stationRegionName?: string;
    /** Of its merchants. */
    completeCustomerNum?: number;
    noCompleteCustomerNum?: number;
    /** Where the driver has to go next. */
    merchantName?: string;
    merchantAddress?: string;
  };
  quota?: { data?: ServerQuota[] };
  op_info?: { type?: string; data?: ServerButton[] };
}

export interface TaskbillMerchant {
  customerName?: string;
  address?: string;
}

/** Which deliveries a leader asks for. */
export interface TeamQuery {
  /** 1 for the drivers of a station, 2 for task bills. */
  queryType?: Id;
  queryTime?: Id;
  stationRegionId?: Id;
  batchId?: Id;
}
