import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { riskAppealOperations } from './operations';

export const riskAppealFeature = {
  routes: {
    ViewRiskManagementAppeal: salesRoute(24488, () => import('./AppealPage')),
    ViewRiskManagementList: salesRoute(24489, () => import('./AppealListPage')),
  },
  operations: riskAppealOperations,
} satisfies SalesFeature;
