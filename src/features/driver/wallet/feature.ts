import { apiConstant } from '#/shell/driver/environment';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';

const { V4_API } = apiConstant;

const operations = {
  getMyWallet: {
    path: `${V4_API}/driverSalaryService/driverSalaryService/queryDriverMonthIncomeWithTemplate`,
  },
  getServiceManagementList: { path: `${V4_API}/tmsAppDispatcher/tmsAppDispatcher/doAction` },
  getCollectionDetail: {
    path: `${V4_API}/financeIncomeTemplateService/financeIncomeTemplateService/driverRecoupDayDetails`,
  },
  getTaskIncomeDetail: { path: `${V4_API}/tmsAppDispatcher/tmsAppDispatcher/doAction` },
  getSaleCommission: {
    path: `${V4_API}/financeIncomeTemplateService/financeIncomeTemplateService/salesSalaryMonthIncomeSummary`,
  },
  getOtherRevenue: {
    path: `${V4_API}/financeIncomeTemplateService/financeIncomeTemplateService/driverOtherMonthIncomeSummary`,
  },
};

export const IncomeRoute = {
  ViewMyWallet: UnbuiltPage,
  ViewServiceManagementList: UnbuiltPage,
  ViewTaskIncomeDetail: UnbuiltPage,
};

export const walletStores = {
  walletStore: {},
  collectionStore: {},
  serviceManagementListStore: {},
  taskIncomeDetailStore: {},
  saleCommissionStore: {},
  otherRevenueStore: {},
};

const {
  getMyWallet,
  getCollectionDetail,
  getServiceManagementList,
  getTaskIncomeDetail,
  getSaleCommission,
  getOtherRevenue,
} = operations;

export const walletActions = {
  walletAction: callsOf({ getMyWallet }, 'Promise'),
  collectionDetailAction: callsOf({ getCollectionDetail }, 'Promise'),
  serviceManagementListAction: callsOf({ getServiceManagementList }, 'Promise'),
  taskIncomeDetailAction: callsOf({ getTaskIncomeDetail }, 'Promise'),
  saleCommissionAction: callsOf({ getSaleCommission }, 'Promise'),
  otherRevenueAction: callsOf({ getOtherRevenue }, 'Promise'),
};

export const walletFeature: DriverFeature = {
  routes: IncomeRoute,
  stores: walletStores,
  actions: walletActions,
  operations,
};
