import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { merchantPoolsOperations } from './operations';

export const merchantPoolsFeature = {
  routes: {
    SaleList: salesPage(24473, () => import('./ChooseSalespersonPage')),
    ViewAssignCompanyList: salesPage(24474, () => import('./AssignCompanyListPage')),
    StoreHistory: salesPage(24475, () => import('./StoreHistoryPage')),
    TaskMerchantList: salesPage(24476, () => import('./TaskMerchantListPage')),
    ViewConditionMerchantList: salesPage(24477, () => import('./ConditionMerchantListPage')),
    ViewStoreLost: salesPage(24478, () => import('./LostMerchantListPage')),
  },
  operations: merchantPoolsOperations,
} satisfies SalesFeature;
