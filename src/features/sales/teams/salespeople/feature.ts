import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { salespeopleOperations } from './operations';
import { relationOperations } from './relations/operations';

export const salespeopleFeature = {
  routes: {
    SaleDetail: salesPage(24545, () => import('./SalespersonPage')),
    KeyStoreDetail: salesPage(24546, () => import('./EnterprisePage')),
    ViewCompanyActionHistory: salesPage(24547, () => import('./relations/RelationsPage')),
    ViewDateChoseForStoresRelationship: salesPage(24548, () => import('./relations/ChooseDayPage')),
  },
  operations: { ...salespeopleOperations, ...relationOperations },
} satisfies SalesFeature;
