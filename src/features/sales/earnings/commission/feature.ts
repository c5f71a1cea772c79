import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { commissionOperations } from './operations';

export const commissionFeature = {
  routes: {
    ViewCommissionNewDetail: lazyPage(() => import('./CommissionPage')),
    ViewCommissionHistory: lazyPage(() => import('./CommissionHistoryPage')),
    ViewCategoryNewOpen: lazyPage(() => import('./NewCategoriesPage')),
  },
  operations: commissionOperations,
} satisfies SalesFeature;
