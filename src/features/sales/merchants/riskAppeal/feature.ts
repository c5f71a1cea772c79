import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { riskAppealOperations } from './operations';

export const riskAppealFeature = {
  routes: {
    ViewRiskManagementAppeal: lazyPage(() => import('./AppealPage')),
    ViewRiskManagementList: lazyPage(() => import('./AppealListPage')),
  },
  operations: riskAppealOperations,
} satisfies SalesFeature;
