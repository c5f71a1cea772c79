import type { PageParams } from '#/platform/navigation';
import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';
import type { ServiceIncomeAnswer, TaskIncomeAnswer, WalletAnswer } from './records';

const { V4_API } = apiConstant;
const templates = `${V4_API}/financeIncomeTemplateService/financeIncomeTemplateService`;

export const operations = {
  getMyWallet: operation<WalletAnswer, void>(
    `${V4_API}/driverSalaryService/driverSalaryService/queryDriverMonthIncomeWithTemplate`,
  ),
  getServiceManagementList: operation<ServiceIncomeAnswer, PageParams>(
    `${V4_API}/tmsAppDispatcher/tmsAppDispatcher/doAction`,
  ),
  getCollectionDetail: operation<unknown, PageParams>(`${templates}/driverRecoupDayDetails`),
  getTaskIncomeDetail: operation<TaskIncomeAnswer, PageParams>(
    `${V4_API}/tmsAppDispatcher/tmsAppDispatcher/doAction`,
  ),
  getSaleCommission: operation<unknown, PageParams>(`${templates}/salesSalaryMonthIncomeSummary`),
  getOtherRevenue: operation<unknown, PageParams>(`${templates}/driverOtherMonthIncomeSummary`),
};
