import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';
import type { DueSection, MaterialsAnswer, TakeRow, UseAnswer } from './records';

const { V2_API } = apiConstant;

export const operations = {
  getMaterialManager: operation<MaterialsAnswer, void>(
    `${V2_API}/appMaterialApi/appMaterialApi/queryUnReturnList`,
  ),
  getShouldReturnDetail: operation<{ infoList?: DueSection[] }, { materialCode?: Id; limitDate?: string }>(
    `${V2_API}/appMaterialApi/appMaterialApi/queryUnReturnDetail`,
  ),
  getUseDetail: operation<UseAnswer, { startDate: number; endDate: number }>(
    `${V2_API}/appMaterialApi/appMaterialApi/queryBorrowReturnDetail`,
  ),
  getMaterialTake: operation<{ infoList?: TakeRow[] }, { searchKey: string }>(
    `${V2_API}/branchTaskbillService/branchTaskbillService/getMaterialTake`,
  ),
};
