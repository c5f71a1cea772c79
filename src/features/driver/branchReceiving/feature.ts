/*
 * Ties the route names to pages that are imported when first needed. The names are what goPage and
 * the tests open, and they differ from the file names.
 */
import { lazyPage } from '#/shell/common/lazyPage';
import type { DriverFeature } from '#/shell/driver/feature';
import { containerOperations, waybillOperations } from './operations';

/**
 * Both groups of operations share one set of keys, so a key in both would take the container
 * version.
 */
export const branchReceivingFeature = {
  routes: {
    ViewSupplierCheckGoods: lazyPage(() => import('./WaybillGoodsPage')),
    ViewSupplierMaterilaList: lazyPage(() => import('./BasketListPage')),
    ViewSupplierScan: lazyPage(() => import('./SupplierScanPage')),
    ViewSupplierList: lazyPage(() => import('./SupplierListPage')),
    ViewSupplierGoodsByBasket: lazyPage(() => import('./BasketGoodsPage')),
  },
  operations: { ...waybillOperations, ...containerOperations },
} satisfies DriverFeature;
