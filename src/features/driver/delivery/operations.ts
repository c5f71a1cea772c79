import type { PageParams } from '#/platform/navigation';
import { operation } from '#/shell/common/operation';
import { cardIds } from '#/shell/driver/cardIds';
import { apiConstant } from '#/shell/driver/environment';
import type { Position } from '#/shell/driver/position';
import type { ServerActionFields } from '#/shell/driver/widgets/serverRecords';
import type { TaskCardData } from '#/shell/driver/widgets/TaskCard';

const { V4_API } = apiConstant;

/** A merchant to deliver to. */
export interface MerchantMapPoint {
  receiveCustomerName: string;
  receiveLatitude: number;
  receiveLongitude: number;
  /** His place in the driver's round. */
  minDistSeq: number;
  waybillNum: number;
}

export const operations = {
  getDriverTaskbillList: operation<
    { taskList?: TaskCardData[]; deliveryTimeStr?: string },
    PageParams & { startTime: number; endTime: number; deliveryTime: number }
  >(`${V4_API}/taskbillRnService/taskbillRnService/getDriverTaskbillList`),
  startDeliver: operation<{ data?: ServerActionFields }, PageParams & Position>(
    `${V4_API}/taskbillService/appTaskbillService/startDistribute`,
    { once: cardIds },
  ),
  getMerchantList: operation<{ customerInfoList?: MerchantMapPoint[] }, void>(
    `${V4_API}/customerListService/customerListService/getCustomerListForNew`,
  ),
};
