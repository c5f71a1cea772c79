import { lazyPage } from '#/shell/common/lazyPage';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { containerOperations, waybillOperations } from './operations';

export const FdcRoute = {
  ViewSupplierCheckGoods: lazyPage(() => import('./WaybillGoodsPage')),
  ViewSupplierMaterilaList: lazyPage(() => import('./BasketListPage')),
  ViewSupplierScan: lazyPage(() => import('./SupplierScanPage')),
  ViewSupplierList: lazyPage(() => import('./SupplierListPage')),
  ViewSupplierGoodsByBasket: lazyPage(() => import('./BasketGoodsPage')),
};

export const fdcStores = { fdcStore: {}, checkByBasketStore: {} };

export const fdcActions = {
  fdcAction: callsOf(waybillOperations),
  checkByBasketAction: callsOf(containerOperations),
};

export type BranchReceivingActions = typeof fdcActions;

export const branchReceivingFeature = {
  routes: FdcRoute,
  stores: fdcStores,
  actions: fdcActions,
  operations: { ...waybillOperations, ...containerOperations },
} satisfies DriverFeature;
