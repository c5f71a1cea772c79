/*
 * Lists the page of a salesperson and that of an enterprise, each loaded only when needed,
 * together with their operations.
 */
import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { salespeopleOperations } from './operations';

export const salespeopleFeature = {
  routes: {
    SaleDetail: lazyPage(() => import('./SalespersonPage')),
    KeyStoreDetail: lazyPage(() => import('./EnterprisePage')),
  },
  stores: {},
  actions: {},
  operations: salespeopleOperations,
} satisfies SalesFeature;
