import { lazyPage } from '#/shell/common/lazyPage';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const IncomeRoute = {
  ViewMyWallet: lazyPage(() => import('./MyWalletPage')),
  ViewServiceManagementList: lazyPage(() => import('./ServiceIncomePage')),
  ViewTaskIncomeDetail: lazyPage(() => import('./TaskIncomeDetailPage')),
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

export type WalletActions = typeof walletActions;

export const walletFeature = {
  routes: IncomeRoute,
  stores: walletStores,
  actions: walletActions,
  operations,
} satisfies DriverFeature;
