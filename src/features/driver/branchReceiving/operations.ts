import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';

const { V2_API } = apiConstant;

export const waybillOperations = {
  getWayBillGoods: operation(`${V2_API}/branchTaskbillService/branchTaskbillService/branchVerfiyGoodsInfo`),
  setWayBillReportLack: operation(
    `${V2_API}/branchTaskbillService/branchTaskbillService/branchGoodsReportLack`,
  ),
  setWayBillCheckOver: operation(`${V2_API}/branchTaskbillService/branchTaskbillService/branchVerfiy`),
  receiveAllGoods: operation(`${V2_API}/branchTaskbillService/branchTaskbillService/receiveAllGoods`),
  receivePartGoods: operation(`${V2_API}/branchTaskbillService/branchTaskbillService/receivePartGoods`),
};

export const containerOperations = {
  getReceivingSupplierList: operation(
    `${V2_API}/branchTaskbillService/branchTaskbillService/getReceivingSupplierList`,
  ),
  getMaterialGoodsDetailList: operation(
    `${V2_API}/branchTaskbillService/branchTaskbillService/getMaterialGoodsDetailList`,
  ),
  reportGoodsLack: operation(`${V2_API}/branchTaskbillService/branchTaskbillService/reportGoodsLack`),
  getMaterialList: operation(`${V2_API}/branchTaskbillService/branchTaskbillService/getMaterialList`),
  receiveByScanCode: operation(`${V2_API}/branchTaskbillService/branchTaskbillService/receiveByScanCode`),
};
