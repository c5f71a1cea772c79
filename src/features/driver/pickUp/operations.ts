import type { PageParams } from '#/platform/navigation';
import { operation } from '#/shell/common/operation';
import type { ScanResult } from '#/shell/driver/announce';
import { apiConstant } from '#/shell/driver/environment';
import type {
  HandIn,
  PickUpConfirmation,
  PickUpDetailsAnswer,
  PickUpListAnswer,
  PickUpListRequest,
  PickUpTaskListAnswer,
} from './records';

const { V2_API } = apiConstant;

export const operations = {
  getPickUpTaskList: operation<PickUpTaskListAnswer, { pageNum: number; pageSize: number }>(
    `${V2_API}/taskbillService/appTaskbillService/getPickUpTaskbillList`,
  ),
  getPickUpDetails: operation<PickUpDetailsAnswer, PageParams>(
    `${V2_API}/pickUpInfoService/pickUpInfoService/getPickUpDetailForNew`,
  ),
  getPickUpList: operation<PickUpListAnswer, PageParams & PickUpListRequest>(
    `${V2_API}/pickUpInfoService/pickUpInfoService/getNewCustomerPickUps`,
  ),
  confirmPickUp: operation<void, PageParams & PickUpConfirmation>(
    `${V2_API}/pickUpInfoService/pickUpInfoService/confirmPickUp`,
    { once: ['taskbillNo', 'pickUpNo'] },
  ),
  driverDelivery: operation<void, PageParams & HandIn>(
    `${V2_API}/pickUpInfoService/pickUpInfoService/driverDelivery`,
    { once: ['warehouseId', 'returnOrderItems'] },
  ),
  driverScan: operation<ScanResult, { roIdStr: string }>(
    `${V2_API}/pickupService/pickupService/pickupDriverScan`,
    { once: ['roIdStr'] },
  ),
};
