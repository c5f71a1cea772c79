import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';
import type { ScanAnswer } from '#/shell/driver/widgets/ScanResultCard';
import type { ServerActionFields } from '#/shell/driver/widgets/serverRecords';
import type { BasketGoodsAnswer, BasketListAnswer, SupplierListAnswer } from './records';
import type { WaybillAnswer } from './waybillGoods';

const { V2_API } = apiConstant;
const SERVICE = `${V2_API}/branchTaskbillService/branchTaskbillService`;

export const waybillOperations = {
  getWayBillGoods: operation<WaybillAnswer>(`${SERVICE}/branchVerfiyGoodsInfo`),
  setWayBillReportLack: operation<ServerActionFields>(`${SERVICE}/branchGoodsReportLack`, { once: true }),
  setWayBillCheckOver: operation<ServerActionFields>(`${SERVICE}/branchVerfiy`, { once: true }),
  receiveAllGoods: operation<void>(`${SERVICE}/receiveAllGoods`, { once: true }),
  receivePartGoods: operation<void>(`${SERVICE}/receivePartGoods`, { once: true }),
};

export const containerOperations = {
  getReceivingSupplierList: operation<SupplierListAnswer>(`${SERVICE}/getReceivingSupplierList`),
  getMaterialGoodsDetailList: operation<BasketGoodsAnswer>(`${SERVICE}/getMaterialGoodsDetailList`),
  reportGoodsLack: operation<ServerActionFields>(`${SERVICE}/reportGoodsLack`, { once: true }),
  getMaterialList: operation<BasketListAnswer>(`${SERVICE}/getMaterialList`),
  receiveByScanCode: operation<ScanAnswer>(`${SERVICE}/receiveByScanCode`),
};
