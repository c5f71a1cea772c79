import { apiConstant } from '#/shell/driver/environment';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';

const { V2_API } = apiConstant;

const waybillOperations = {
  getWayBillGoods: { path: `${V2_API}/branchTaskbillService/branchTaskbillService/branchVerfiyGoodsInfo` },
  setWayBillReportLack: {
    path: `${V2_API}/branchTaskbillService/branchTaskbillService/branchGoodsReportLack`,
  },
  setWayBillCheckOver: { path: `${V2_API}/branchTaskbillService/branchTaskbillService/branchVerfiy` },
  receiveAllGoods: { path: `${V2_API}/branchTaskbillService/branchTaskbillService/receiveAllGoods` },
  receivePartGoods: { path: `${V2_API}/branchTaskbillService/branchTaskbillService/receivePartGoods` },
};

const containerOperations = {
  getReceivingSupplierList: {
    path: `${V2_API}/branchTaskbillService/branchTaskbillService/getReceivingSupplierList`,
  },
  getMaterialGoodsDetailList: {
    path: `${V2_API}/branchTaskbillService/branchTaskbillService/getMaterialGoodsDetailList`,
  },
  reportGoodsLack: { path: `${V2_API}/branchTaskbillService/branchTaskbillService/reportGoodsLack` },
  getMaterialList: { path: `${V2_API}/branchTaskbillService/branchTaskbillService/getMaterialList` },
  receiveByScanCode: { path: `${V2_API}/branchTaskbillService/branchTaskbillService/receiveByScanCode` },
};

export const FdcRoute = {
  ViewSupplierCheckGoods: UnbuiltPage,
  ViewSupplierMaterilaList: UnbuiltPage,
  ViewSupplierScan: UnbuiltPage,
  ViewSupplierList: UnbuiltPage,
  ViewSupplierGoodsByBasket: UnbuiltPage,
};

export const fdcStores = { fdcStore: {}, checkByBasketStore: {} };

export const fdcActions = {
  fdcAction: callsOf(waybillOperations),
  checkByBasketAction: callsOf(containerOperations),
};

export const branchReceivingFeature: DriverFeature = {
  routes: FdcRoute,
  stores: fdcStores,
  actions: fdcActions,
  operations: { ...waybillOperations, ...containerOperations },
};
