import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';
import { branchCheckOperations } from './branchLines/operations';
import { selfTakeOperations } from './selfTake/operations';
import { inspectionOperations } from './spotChecks/operations';
import { warehouseCheckOperations } from './warehouse/operations';

export const CheckRoute = {
  ViewCheckScan: UnbuiltPage,
  ViewCheckContainerList: UnbuiltPage,
  ViewCheckGoodsList: UnbuiltPage,
  ViewMainCheckContainerList: UnbuiltPage,
  ViewMainCheckGoodsList: UnbuiltPage,
  ViewMainNoSortGoodsList: UnbuiltPage,
  ViewMainCheckSearchGoods: UnbuiltPage,
  ViewMainCheckDiffList: UnbuiltPage,
  ViewMainTakeGoodsList: UnbuiltPage,
  ViewBranchUploadReceipt: UnbuiltPage,
  ViewBranchCheckTasksList: UnbuiltPage,
  ViewMainCheckQuality: UnbuiltPage,
  ViewInspection: UnbuiltPage,
  ViewInspectionScan: UnbuiltPage,
  ViewInspectionGoodList: UnbuiltPage,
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
