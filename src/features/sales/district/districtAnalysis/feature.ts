import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { districtAnalysisOperations } from './operations';

export const districtAnalysisFeature = {
  routes: {
    ViewTopCategory: salesPage(24308, () => import('./TopCategoryPage')),
    ViewItemVolume: salesPage(24309, () => import('./monitor/MonitorPage')),
    ViewSalesVolume: salesPage(24598, () => import('./salesVolume/SalesVolumePage')),
    ViewOrgTask: salesPage(24310, () => import('./orgTask/OrgTaskPage')),
  },
  operations: districtAnalysisOperations,
} satisfies SalesFeature;
