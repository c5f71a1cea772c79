import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';

const { V4_API } = apiConstant;

export const operations = {
  getMyWallet: operation(
    `${V4_API}/driverSalaryService/driverSalaryService/queryDriverMonthIncomeWithTemplate`,
  ),
  getServiceManagementList: operation(`${V4_API}/tmsAppDispatcher/tmsAppDispatcher/doAction`),
  getCollectionDetail: operation(
    `${V4_API}/financeIncomeTemplateService/financeIncomeTemplateService/driverRecoupDayDetails`,
  ),
  getTaskIncomeDetail: operation(`${V4_API}/tmsAppDispatcher/tmsAppDispatcher/doAction`),
  getSaleCommission: operation(
    `${V4_API}/financeIncomeTemplateService/financeIncomeTemplateService/salesSalaryMonthIncomeSummary`,
  ),
  getOtherRevenue: operation(
    `${V4_API}/financeIncomeTemplateService/financeIncomeTemplateService/driverOtherMonthIncomeSummary`,
  ),
};
