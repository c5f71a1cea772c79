import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { businessStatusOperations } from './operations';

export const businessStatusFeature = {
  routes: {
    ViewStoreBusinessStatus: salesRoute(24455, () => import('./BusinessStatusPage')),
    ViewNewStoreStatusReport: salesRoute(24456, () => import('./ReportPage')),
    TbStore: salesRoute(24740, () => import('./StatusHistoryPage')),
    TbInfo: salesRoute(24741, () => import('./BusinessStatusPage')),
    ViewStoreStatusReport: salesRoute(24457, () => import('./RestorePage')),
  },
  operations: businessStatusOperations,
} satisfies SalesFeature;
