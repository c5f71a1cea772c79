import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';

const { V2_API } = apiConstant;

export const inspectionOperations = {
  weightSpection: operation(
    `${V2_API}/otpBranchTaskbillBaseOperateService/otpBranchTaskbillBaseOperateService/weightSpotCheck`,
    { loading: false },
  ),
  getInspectionNum: operation(
    `${V2_API}/otpBranchTaskbillBaseQueryService/otpBranchTaskbillBaseQueryService/getInspectionInfo`,
    { loading: false },
  ),
  inspectionScanGoods: operation(
    `${V2_API}/otpBranchTaskbillBaseOperateService/otpBranchTaskbillBaseOperateService/receiveByScanCode`,
    { loading: false },
  ),
  getInspectionCheckContainerList: operation(
    `${V2_API}/otpBranchTaskbillBaseQueryService/otpBranchTaskbillBaseQueryService/getCheckedSuppliersList`,
  ),
  getInspectionFilter: operation(
    `${V2_API}/otpBranchTaskbillBaseService/otpBranchTaskbillBaseService/getMixBranchAllSuppliersFilter`,
  ),
  inspectionDeliverOver: operation(
    `${V2_API}/otpBranchTaskbillOpService/otpBranchTaskbillOpService/unLoadingComplete`,
  ),
  getInspectionCheckGoodsList: operation(
    `${V2_API}/otpBranchTaskbillBaseQueryService/otpBranchTaskbillBaseQueryService/getCheckedSupplierGoodsList`,
  ),
  inspectionReportCheckGoodsLack: operation(
    `${V2_API}/otpBranchTaskbillBaseOperateService/otpBranchTaskbillBaseOperateService/reportGoodsLack`,
  ),
  inspectionReceiveCheckGoods: operation(
    `${V2_API}/otpBranchTaskbillBaseOperateService/otpBranchTaskbillBaseOperateService/receiveAllGoods`,
  ),
  inspectionReceiveCheckAllGoods: operation(
    `${V2_API}/otpBranchTaskbillBaseOperateService/otpBranchTaskbillBaseOperateService/supplierReceiveGoods`,
  ),
  inspectionReceivePartGoods: operation(
    `${V2_API}/otpBranchTaskbillBaseOperateService/otpBranchTaskbillBaseOperateService/receivePartGoods`,
  ),
};
