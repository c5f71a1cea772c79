/*
 * Lists the service paths for checking goods, in four records: at a branch, in the warehouse, on
 * inspection and for goods that drivers take themselves. The records hold plain data and send
 * nothing; an entry is a path and, in some cases, `loading: false`. Several paths occur under more
 * than one key, so the key tells which flow makes a call while the path alone doesn't. When a path
 * changes, search for it in all the records rather than changing one entry.
 */
import { apiConstant } from '#/shell/driver/environment';

/**
 * Each path is this prefix, then the service's name twice, then the method, as in
 * `/qrCodeService/qrCodeService/deliveryBill`. The doubled name is part of the path and must stay.
 */
const { V2_API } = apiConstant;

/**
 * Receiving has three entries that are easily mixed up: `receiveCheckGoods` goes to
 * `receiveAllGoods`, `receiveCheckAllGoods` goes to `receiveGoodsBatch` of another service, and
 * `receiveCheckByScanCode` takes a scanned code. So the words "all goods" in a key and in a path
 * don't mean the same entry. None of the entries here sets `loading`.
 */
export const branchCheckOperations = {
  getCheckContainerList: {
    path: `${V2_API}/otpBranchTaskbillQueryService/otpBranchTaskbillQueryService/getCommonBranchSuppliersList`,
  },
  getCheckGoodsList: {
    path: `${V2_API}/otpBranchTaskbillQueryService/otpBranchTaskbillQueryService/getCommonBranchGoodsList`,
  },
  reportCheckGoodsLack: { path: `${V2_API}/branchTaskbillService/branchTaskbillService/reportGoodsLack` },
  receiveCheckGoods: { path: `${V2_API}/branchTaskbillService/branchTaskbillService/receiveAllGoods` },
  receiveCheckByScanCode: { path: `${V2_API}/branchTaskbillService/branchTaskbillService/receiveByScanCode` },
  receiveCheckAllGoods: {
    path: `${V2_API}/otpBranchTaskbillOpService/otpBranchTaskbillOpService/receiveGoodsBatch`,
  },
  deliverOver: { path: `${V2_API}/otpBranchTaskbillOpService/otpBranchTaskbillOpService/unLoadingComplete` },
  getFilter: {
    path: `${V2_API}/otpBranchTaskbillBaseService/otpBranchTaskbillBaseService/getBranchAllSuppliersFilter`,
  },
  getBranchMultiNodeList: {
    path: `${V2_API}/otpBranchTaskbillQueryService/otpBranchTaskbillQueryService/getMultiNodeList`,
  },
  getBranchPhotoReceiptList: {
    path: `${V2_API}/otpBranchTaskbillQueryService/otpBranchTaskbillQueryService/getPhotoReceiptList`,
  },
  commitBranchPhotoList: {
    path: `${V2_API}/otpBranchTaskbillOpService/otpBranchTaskbillOpService/commitPhotoList`,
  },
  branchSignIn: { path: `${V2_API}/otpBranchTaskbillOpService/otpBranchTaskbillOpService/nodeTaskSignIn` },
  branchSignOut: { path: `${V2_API}/otpBranchTaskbillOpService/otpBranchTaskbillOpService/nodeTaskSignOut` },
};

/**
 * The keys with `GreenChannel` have the same names and paths as those in
 * `greenChannel/operations.ts`, but hold the path alone, without the `once` and `accepts` options
 * given there. A new path for one of them belongs in both places. `mainCheckGetQuality` shares its
 * path with the green channel's detail query, and `submitCheckQuality` with its submission, so
 * those requests differ only in what they carry. The key `mainCheckconfirmCompleted` has a small c
 * in the middle, and callers have to spell it that way.
 */
export const warehouseCheckOperations = {
  mainCheckGetStatisticsInfo: {
    path: `${V2_API}/driverCheckStatisticsService/driverCheckStatisticsService/statisticsInfo`,
    loading: false,
  },
  mainCheckGetGoodsList: {
    path: `${V2_API}/driverCheckQueryService/driverCheckQueryService/query`,
    loading: false,
  },
  mainCheckQueryUnSortingOrLack: {
    path: `${V2_API}/driverCheckQueryService/driverCheckQueryService/queryUnSortingOrLackList`,
  },
  mainCheckConfirmCheck: {
    path: `${V2_API}/driverCheckOperateService/driverCheckOperateService/confirmCheck`,
  },
  mainCheckCancelCheck: { path: `${V2_API}/driverCheckOperateService/driverCheckOperateService/cancelCheck` },
  mainCheckConfirmLack: { path: `${V2_API}/driverCheckOperateService/driverCheckOperateService/confirmLack` },
  mainCheckCancelLack: { path: `${V2_API}/driverCheckOperateService/driverCheckOperateService/cancelLack` },
  mainCheckSelectorList: {
    path: `${V2_API}/driverCheckSelectorService/driverCheckSelectorService/selectorList`,
  },
  mainCheckGetLackReasonList: {
    path: `${V2_API}/driverCheckQueryService/driverCheckQueryService/lackReasonList`,
  },
  mainCheckconfirmCompleted: {
    path: `${V2_API}/driverCheckOperateService/driverCheckOperateService/confirmCompleted`,
  },
  mainCheckQueryDriverDiffGoods: {
    path: `${V2_API}/driverCheckQueryService/driverCheckQueryService/queryDriverDiffGoods`,
    loading: false,
  },
  mainCheckGetQrCode: { path: `${V2_API}/qrCodeService/qrCodeService/deliveryBill` },
  mainCheckGetQuality: {
    path: `${V2_API}/additionTaskQueryService/additionTaskQueryService/getAdditionTaskDetailList`,
  },
  submitCheckQuality: {
    path: `${V2_API}/additionTaskOperateService/additionTaskOperateService/additionTaskSubmit`,
  },
  mainCheckGreenChannelList: { path: `${V2_API}/directDiffService/directDiffService/getRnDiffList` },
  mainCheckGreenChannelCancelLackReasonList: { path: `${V2_API}/reasonService/reasonService/getReasonList` },
  mainCheckGreenChannelCancelLack: { path: `${V2_API}/verifyCheckService/verifyCheckService/diffCancel` },
  mainCheckGreenChannelConfirmReceipt: {
    path: `${V2_API}/verifyCheckService/verifyCheckService/confirmReceipt`,
  },
  mainCheckGreenChannelWaitSendGoodsList: {
    path: `${V2_API}/directDiffService/directDiffService/getRnDiffDeliveryList`,
  },
  mainCheckGreenChannelConfirmSendGoods: {
    path: `${V2_API}/verifyCheckService/verifyCheckService/verifyInoutLocationCode`,
  },
  mainCheckGreenChannelGetRnDiffDetail: {
    path: `${V2_API}/additionTaskQueryService/additionTaskQueryService/getAdditionTaskDetailList`,
  },
  mainCheckGreenChannelAdditionTaskSubmit: {
    path: `${V2_API}/additionTaskOperateService/additionTaskOperateService/additionTaskSubmit`,
  },
};

/**
 * Scanning, reporting a lack and receiving end in the same method names as at a branch, but belong
 * to the `BaseOperate` service, so the paths can't be swapped. Finishing the unloading is the
 * exception: `inspectionDeliverOver` has exactly the path of `deliverOver`. Here too the names
 * cross: `inspectionReceiveCheckGoods` leads to `receiveAllGoods`, while
 * `inspectionReceiveCheckAllGoods` leads to `supplierReceiveGoods`.
 */
export const inspectionOperations = {
  weightSpection: {
    path: `${V2_API}/otpBranchTaskbillBaseOperateService/otpBranchTaskbillBaseOperateService/weightSpotCheck`,
    loading: false,
  },
  getInspectionNum: {
    path: `${V2_API}/otpBranchTaskbillBaseQueryService/otpBranchTaskbillBaseQueryService/getInspectionInfo`,
    loading: false,
  },
  inspectionScanGoods: {
    path: `${V2_API}/otpBranchTaskbillBaseOperateService/otpBranchTaskbillBaseOperateService/receiveByScanCode`,
    loading: false,
  },
  getInspectionCheckContainerList: {
    path: `${V2_API}/otpBranchTaskbillBaseQueryService/otpBranchTaskbillBaseQueryService/getCheckedSuppliersList`,
  },
  getInspectionFilter: {
    path: `${V2_API}/otpBranchTaskbillBaseService/otpBranchTaskbillBaseService/getMixBranchAllSuppliersFilter`,
  },
  inspectionDeliverOver: {
    path: `${V2_API}/otpBranchTaskbillOpService/otpBranchTaskbillOpService/unLoadingComplete`,
  },
  getInspectionCheckGoodsList: {
    path: `${V2_API}/otpBranchTaskbillBaseQueryService/otpBranchTaskbillBaseQueryService/getCheckedSupplierGoodsList`,
  },
  inspectionReportCheckGoodsLack: {
    path: `${V2_API}/otpBranchTaskbillBaseOperateService/otpBranchTaskbillBaseOperateService/reportGoodsLack`,
  },
  inspectionReceiveCheckGoods: {
    path: `${V2_API}/otpBranchTaskbillBaseOperateService/otpBranchTaskbillBaseOperateService/receiveAllGoods`,
  },
  inspectionReceiveCheckAllGoods: {
    path: `${V2_API}/otpBranchTaskbillBaseOperateService/otpBranchTaskbillBaseOperateService/supplierReceiveGoods`,
  },
  inspectionReceivePartGoods: {
    path: `${V2_API}/otpBranchTaskbillBaseOperateService/otpBranchTaskbillBaseOperateService/receivePartGoods`,
  },
};

/**
 * All three calls belong to one service and set `loading: false`. The pages in `selfTake` import
 * calls with these names from the `operations` module beside them, so a change here has to be
 * compared with that one.
 */
export const selfTakeOperations = {
  queryDirectTakeSelf: {
    path: `${V2_API}/verifyConfirmService/verifyConfirmService/getSelfTakeGoodsList`,
    loading: false,
  },
  bindChannelBySelf: {
    path: `${V2_API}/verifyConfirmService/verifyConfirmService/receiveChannelCode`,
    loading: false,
  },
  receiveGoodsBySelf: {
    path: `${V2_API}/verifyConfirmService/verifyConfirmService/selfTakeConfirm`,
    loading: false,
  },
};
