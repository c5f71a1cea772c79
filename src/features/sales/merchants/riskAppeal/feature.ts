import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { riskAppealOperations } from './operations';

export const riskAppealFeature = {
  routes: {
    ViewRiskManagementAppeal: salesPage(24488, () => import('./AppealPage')),
    ViewRiskManagementList: salesPage(24489, () => import('./AppealListPage')),
  },
  operations: riskAppealOperations,
} satisfies SalesFeature;
