import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { merchantPoolsOperations } from './operations';

export const merchantPoolsFeature = {
  routes: {
    SaleList: lazyPage(() => import('./ChooseSalespersonPage')),
    ViewAssignCompanyList: lazyPage(() => import('./AssignCompanyListPage')),
    StoreHistory: lazyPage(() => import('./StoreHistoryPage')),
    TaskMerchantList: lazyPage(() => import('./TaskMerchantListPage')),
    ViewConditionMerchantList: lazyPage(() => import('./ConditionMerchantListPage')),
    ViewStoreLost: lazyPage(() => import('./LostMerchantListPage')),
  },
  operations: merchantPoolsOperations,
} satisfies SalesFeature;
