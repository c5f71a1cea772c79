import { operation } from '#/shell/common/operation';
import type { ScanResult } from '#/shell/driver/announce';
import { apiConstant } from '#/shell/driver/environment';
import type { PickUpDetailsAnswer, PickUpListAnswer, PickUpTaskListAnswer } from './records';

const { V2_API } = apiConstant;

export const operations = {
  getPickUpTaskList: operation<PickUpTaskListAnswer>(
    `${V2_API}/taskbillService/appTaskbillService/getPickUpTaskbillList`,
  ),
  getPickUpDetails: operation<PickUpDetailsAnswer>(
    `${V2_API}/pickUpInfoService/pickUpInfoService/getPickUpDetailForNew`,
  ),
  getPickUpList: operation<PickUpListAnswer>(
    `${V2_API}/pickUpInfoService/pickUpInfoService/getNewCustomerPickUps`,
  ),
  confirmPickUp: operation<void>(`${V2_API}/pickUpInfoService/pickUpInfoService/confirmPickUp`, {
    once: true,
  }),
  driverDelivery: operation<void>(`${V2_API}/pickUpInfoService/pickUpInfoService/driverDelivery`, {
    once: true,
  }),
  driverScan: operation<ScanResult>(`${V2_API}/pickupService/pickupService/pickupDriverScan`),
};
