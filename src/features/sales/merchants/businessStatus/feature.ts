import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { businessStatusOperations } from './operations';

export const businessStatusFeature = {
  routes: {
    ViewStoreBusinessStatus: salesPage(24455, () => import('./BusinessStatusPage')),
    ViewNewStoreStatusReport: salesPage(24456, () => import('./ReportPage')),
    TbStore: salesPage(24740, () => import('./StatusHistoryPage')),
    TbInfo: salesPage(24741, () => import('./BusinessStatusPage')),
    ViewStoreStatusReport: salesPage(24457, () => import('./RestorePage')),
  },
  operations: businessStatusOperations,
} satisfies SalesFeature;
