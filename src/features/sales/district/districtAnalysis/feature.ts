import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { districtAnalysisOperations } from './operations';

export const districtAnalysisFeature = {
  routes: {
    ViewTopCategory: lazyPage(() => import('./TopCategoryPage')),
    ViewItemVolume: lazyPage(() => import('./monitor/MonitorPage')),
    ViewOrgTask: lazyPage(() => import('./orgTask/OrgTaskPage')),
  },
  operations: districtAnalysisOperations,
} satisfies SalesFeature;
