import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';
import type { DueSection, MaterialsAnswer, TakeRow, UseAnswer } from './records';

const { V2_API } = apiConstant;

export const operations = {
  getMaterialManager: operation<MaterialsAnswer>(`${V2_API}/appMaterialApi/appMaterialApi/queryUnReturnList`),
  getShouldReturnDetail: operation<{ infoList?: DueSection[] }>(
    `${V2_API}/appMaterialApi/appMaterialApi/queryUnReturnDetail`,
  ),
  getUseDetail: operation<UseAnswer>(`${V2_API}/appMaterialApi/appMaterialApi/queryBorrowReturnDetail`),
  getMaterialTake: operation<{ infoList?: TakeRow[] }>(
    `${V2_API}/branchTaskbillService/branchTaskbillService/getMaterialTake`,
  ),
};
