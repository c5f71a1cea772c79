import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';

const { V2_API } = apiConstant;

export const branchCheckOperations = {
  getCheckContainerList: operation(
    `${V2_API}/otpBranchTaskbillQueryService/otpBranchTaskbillQueryService/getCommonBranchSuppliersList`,
  ),
  getCheckGoodsList: operation(
    `${V2_API}/otpBranchTaskbillQueryService/otpBranchTaskbillQueryService/getCommonBranchGoodsList`,
  ),
  reportCheckGoodsLack: operation(`${V2_API}/branchTaskbillService/branchTaskbillService/reportGoodsLack`),
  receiveCheckGoods: operation(`${V2_API}/branchTaskbillService/branchTaskbillService/receiveAllGoods`),
  receiveCheckByScanCode: operation(
    `${V2_API}/branchTaskbillService/branchTaskbillService/receiveByScanCode`,
  ),
  receiveCheckAllGoods: operation(
    `${V2_API}/otpBranchTaskbillOpService/otpBranchTaskbillOpService/receiveGoodsBatch`,
  ),
  deliverOver: operation(`${V2_API}/otpBranchTaskbillOpService/otpBranchTaskbillOpService/unLoadingComplete`),
  getFilter: operation(
    `${V2_API}/otpBranchTaskbillBaseService/otpBranchTaskbillBaseService/getBranchAllSuppliersFilter`,
  ),
  getBranchMultiNodeList: operation(
    `${V2_API}/otpBranchTaskbillQueryService/otpBranchTaskbillQueryService/getMultiNodeList`,
  ),
  getBranchPhotoReceiptList: operation(
    `${V2_API}/otpBranchTaskbillQueryService/otpBranchTaskbillQueryService/getPhotoReceiptList`,
  ),
  commitBranchPhotoList: operation(
    `${V2_API}/otpBranchTaskbillOpService/otpBranchTaskbillOpService/commitPhotoList`,
  ),
  branchSignIn: operation(`${V2_API}/otpBranchTaskbillOpService/otpBranchTaskbillOpService/nodeTaskSignIn`),
  branchSignOut: operation(`${V2_API}/otpBranchTaskbillOpService/otpBranchTaskbillOpService/nodeTaskSignOut`),
};
