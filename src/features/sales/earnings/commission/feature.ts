/*
 * Ties four page names to their modules and hands over the calls they use; each module sits behind
 * an import function, so it is loaded only once that function runs.
 */
import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { commissionOperations } from './operations';

export const commissionFeature = {
  routes: {
    ViewCommissionNewDetail: salesRoute(24323, () => import('./CommissionPage')),
    ViewCommissionHistory: salesRoute(24324, () => import('./CommissionHistoryPage')),
    ViewReferenceCommission: salesRoute(24622, () => import('./ReferenceCommissionPage')),
    ViewCategoryNewOpen: salesRoute(24325, () => import('./NewCategoriesPage')),
  },
  operations: commissionOperations,
} satisfies SalesFeature;
