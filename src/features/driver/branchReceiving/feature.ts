import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';
import { containerOperations, waybillOperations } from './operations';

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

export const branchReceivingFeature = {
  routes: FdcRoute,
  stores: fdcStores,
  actions: fdcActions,
  operations: { ...waybillOperations, ...containerOperations },
} satisfies DriverFeature;
