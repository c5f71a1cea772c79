/*
 * Joins the branch-line, warehouse, green-channel, spot-check and self-take parts into one driver
 * feature of routes and operations. Pages are imported dynamically, each behind its own
 * `lazyPage`, whereas the operation tables are imported statically and are there as soon as the
 * feature is.
 */
import { lazyPage } from '#/shell/common/lazyPage';
import type { DriverFeature } from '#/shell/driver/feature';
import { branchCheckOperations } from './branchLines/operations';
import { greenChannelOperations } from './greenChannel/operations';
import { selfTakeOperations } from './selfTake/operations';
import { inspectionOperations } from './spotChecks/operations';
import { warehouseCheckOperations } from './warehouse/operations';

/**
 * The route keys are the names by which pages are opened, as in `open('ViewCheckScan')`, so
 * renaming one breaks whoever opens it. The operation tables are spread into one flat object: if
 * two of them used the same key, the later spread would silently replace the earlier, so keys must
 * differ across all five. `satisfies` checks the shape and yet keeps the exact keys and types of
 * the object.
 */
export const goodsCheckFeature = {
  routes: {
    ViewCheckScan: lazyPage(() => import('./branchLines/BranchScanPage')),
    ViewCheckContainerList: lazyPage(() => import('./branchLines/SupplierListPage')),
    ViewCheckGoodsList: lazyPage(() => import('./branchLines/BranchGoodsPage')),
    ViewMainCheckContainerList: lazyPage(() => import('./warehouse/CheckCentrePage')),
    ViewMainCheckGoodsList: lazyPage(() => import('./warehouse/CheckGoodsPage')),
    ViewMainNoSortGoodsList: lazyPage(() => import('./warehouse/UnsortedGoodsPage')),
    ViewMainCheckSearchGoods: lazyPage(() => import('./warehouse/SearchGoodsPage')),
    ViewMainCheckDiffList: lazyPage(() => import('./warehouse/DifferentGoodsPage')),
    ViewMainTakeGoodsList: lazyPage(() => import('./warehouse/TakeGoodsPage')),
    ViewBranchUploadReceipt: lazyPage(() => import('./branchLines/ReceiptPhotosPage')),
    ViewBranchCheckTasksList: lazyPage(() => import('./branchLines/NodeListPage')),
    ViewMainCheckQuality: lazyPage(() => import('./warehouse/QualityReportPage')),
    ViewInspection: lazyPage(() => import('./spotChecks/InspectionListPage')),
    ViewInspectionScan: lazyPage(() => import('./spotChecks/InspectionScanPage')),
    ViewInspectionGoodList: lazyPage(() => import('./spotChecks/InspectionGoodsPage')),
    ViewDirectTakeSelf: lazyPage(() => import('./selfTake/SelfTakePage')),
    ViewScanChannelCode: lazyPage(() => import('./selfTake/ScanChannelPage')),
    ViewGreenChannelSubmitList: lazyPage(() => import('./greenChannel/DifferenceListPage')),
    ViewGreenChannelSendGoodsList: lazyPage(() => import('./greenChannel/HandOverPage')),
    ViewGreenChannelSubmitAgainPage: lazyPage(() => import('./greenChannel/DifferenceReportPage')),
  },
  operations: {
    ...branchCheckOperations,
    ...warehouseCheckOperations,
    ...greenChannelOperations,
    ...inspectionOperations,
    ...selfTakeOperations,
  },
} satisfies DriverFeature;
