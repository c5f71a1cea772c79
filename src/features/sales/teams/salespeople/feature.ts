import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { salespeopleOperations } from './operations';
import { relationOperations } from './relations/operations';

export const salespeopleFeature = {
  routes: {
    SaleDetail: salesRoute(24545, () => import('./SalespersonPage')),
    KeyStoreDetail: salesRoute(24546, () => import('./EnterprisePage')),
    ViewCompanyActionHistory: salesRoute(24547, () => import('./relations/RelationsPage')),
    ViewDateChoseForStoresRelationship: salesRoute(24548, () => import('./relations/ChooseDayPage')),
  },
  operations: { ...salespeopleOperations, ...relationOperations },
} satisfies SalesFeature;
