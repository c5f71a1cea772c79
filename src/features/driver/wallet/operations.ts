import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';
import type { ServiceIncomeAnswer, TaskIncomeAnswer, WalletAnswer } from './records';

const { V4_API } = apiConstant;
const templates = `${V4_API}/financeIncomeTemplateService/financeIncomeTemplateService`;

export const operations = {
  getMyWallet: operation<WalletAnswer>(
    `${V4_API}/driverSalaryService/driverSalaryService/queryDriverMonthIncomeWithTemplate`,
  ),
  getServiceManagementList: operation<ServiceIncomeAnswer>(
    `${V4_API}/tmsAppDispatcher/tmsAppDispatcher/doAction`,
  ),
  getCollectionDetail: operation(`${templates}/driverRecoupDayDetails`),
  getTaskIncomeDetail: operation<TaskIncomeAnswer>(`${V4_API}/tmsAppDispatcher/tmsAppDispatcher/doAction`),
  getSaleCommission: operation(`${templates}/salesSalaryMonthIncomeSummary`),
  getOtherRevenue: operation(`${templates}/driverOtherMonthIncomeSummary`),
};
