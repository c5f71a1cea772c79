import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';

const { V2_API } = apiConstant;

export const operations = {
  getMaterialManager: operation(`${V2_API}/appMaterialApi/appMaterialApi/queryUnReturnList`),
  getShouldReturnDetail: operation(`${V2_API}/appMaterialApi/appMaterialApi/queryUnReturnDetail`),
  getUseDetail: operation(`${V2_API}/appMaterialApi/appMaterialApi/queryBorrowReturnDetail`),
  getMaterialTake: operation(`${V2_API}/branchTaskbillService/branchTaskbillService/getMaterialTake`),
};
