import { lazyPage } from '#/shell/common/lazyPage';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';
import { branchCheckOperations } from './branchLines/operations';
import { selfTakeOperations } from './selfTake/operations';
import { inspectionOperations } from './spotChecks/operations';
import { warehouseCheckOperations } from './warehouse/operations';

export const CheckRoute = {
  ViewCheckScan: lazyPage(() => import('./branchLines/BranchScanPage')),
  ViewCheckContainerList: lazyPage(() => import('./branchLines/SupplierListPage')),
  ViewCheckGoodsList: lazyPage(() => import('./branchLines/BranchGoodsPage')),
  ViewMainCheckContainerList: UnbuiltPage,
  ViewMainCheckGoodsList: UnbuiltPage,
  ViewMainNoSortGoodsList: UnbuiltPage,
  ViewMainCheckSearchGoods: UnbuiltPage,
  ViewMainCheckDiffList: UnbuiltPage,
  ViewMainTakeGoodsList: UnbuiltPage,
  ViewBranchUploadReceipt: lazyPage(() => import('./branchLines/ReceiptPhotosPage')),
  ViewBranchCheckTasksList: lazyPage(() => import('./branchLines/NodeListPage')),
  ViewMainCheckQuality: UnbuiltPage,
  ViewInspection: lazyPage(() => import('./spotChecks/InspectionListPage')),
  ViewInspectionScan: lazyPage(() => import('./spotChecks/InspectionScanPage')),
  ViewInspectionGoodList: lazyPage(() => import('./spotChecks/InspectionGoodsPage')),
  ViewDirectTakeSelf: UnbuiltPage,
  ViewScanChannelCode: UnbuiltPage,
  ViewGreenChannelSubmitList: UnbuiltPage,
  ViewGreenChannelSendGoodsList: UnbuiltPage,
  ViewGreenChannelSubmitAgainPage: UnbuiltPage,
};

export const checkStores = {
  supplierCheckStore: {},
  mainCheckStore: {},
  inspectionStore: {},
  directTakeSelfStore: {},
};

export const checkActions = {
  supplierCheckAction: callsOf(branchCheckOperations),
  mainCheckAction: callsOf(warehouseCheckOperations),
  inspectionAction: callsOf(inspectionOperations),
  directTakeSelfAction: callsOf(selfTakeOperations),
};

export type CheckActions = typeof checkActions;

export const goodsCheckFeature = {
  routes: CheckRoute,
  stores: checkStores,
  actions: checkActions,
  operations: {
    ...branchCheckOperations,
    ...warehouseCheckOperations,
    ...inspectionOperations,
    ...selfTakeOperations,
  },
} satisfies DriverFeature;
