import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';
import { operations } from './operations';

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

export const walletFeature = {
  routes: IncomeRoute,
  stores: walletStores,
  actions: walletActions,
  operations,
} satisfies DriverFeature;
