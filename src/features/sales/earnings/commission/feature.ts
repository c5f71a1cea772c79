import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { commissionOperations } from './operations';

export const commissionFeature = {
  routes: {
    ViewCommissionNewDetail: salesPage(24323, () => import('./CommissionPage')),
    ViewCommissionHistory: salesPage(24324, () => import('./CommissionHistoryPage')),
    ViewReferenceCommission: salesPage(24622, () => import('./ReferenceCommissionPage')),
    ViewCategoryNewOpen: salesPage(24325, () => import('./NewCategoriesPage')),
  },
  operations: commissionOperations,
} satisfies SalesFeature;
