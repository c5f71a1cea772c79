import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { districtAnalysisOperations } from './operations';

export const districtAnalysisFeature = {
  routes: {
    ViewTopCategory: salesRoute(24308, () => import('./TopCategoryPage')),
    ViewItemVolume: salesRoute(24309, () => import('./monitor/MonitorPage')),
    ViewSalesVolume: salesRoute(24598, () => import('./salesVolume/SalesVolumePage')),
    ViewOrgTask: salesRoute(24310, () => import('./orgTask/OrgTaskPage')),
  },
  operations: districtAnalysisOperations,
} satisfies SalesFeature;
