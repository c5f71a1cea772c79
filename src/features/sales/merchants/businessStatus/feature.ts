import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { businessStatusOperations } from './operations';

export const businessStatusFeature = {
  routes: {
    ViewStoreBusinessStatus: lazyPage(() => import('./BusinessStatusPage')),
    ViewNewStoreStatusReport: lazyPage(() => import('./ReportPage')),
    ViewStoreStatusReport: lazyPage(() => import('./RestorePage')),
  },
  operations: businessStatusOperations,
} satisfies SalesFeature;
