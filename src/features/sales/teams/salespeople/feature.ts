import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { salespeopleOperations } from './operations';
import { relationOperations } from './relations/operations';

export const salespeopleFeature = {
  routes: {
    SaleDetail: lazyPage(() => import('./SalespersonPage')),
    KeyStoreDetail: lazyPage(() => import('./EnterprisePage')),
    ViewCompanyActionHistory: lazyPage(() => import('./relations/RelationsPage')),
    ViewDateChoseForStoresRelationship: lazyPage(() => import('./relations/ChooseDayPage')),
  },
  operations: { ...salespeopleOperations, ...relationOperations },
} satisfies SalesFeature;
