import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { merchantPoolsOperations } from './operations';

export const merchantPoolsFeature = {
  routes: {
    SaleList: salesRoute(24473, () => import('./ChooseSalespersonPage')),
    ViewAssignCompanyList: salesRoute(24474, () => import('./AssignCompanyListPage')),
    StoreHistory: salesRoute(24475, () => import('./StoreHistoryPage')),
    TaskMerchantList: salesRoute(24476, () => import('./TaskMerchantListPage')),
    ViewConditionMerchantList: salesRoute(24477, () => import('./ConditionMerchantListPage')),
    ViewStoreLost: salesRoute(24478, () => import('./LostMerchantListPage')),
  },
  operations: merchantPoolsOperations,
} satisfies SalesFeature;
