import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { feeOperations } from './operations';

export const feesFeature = {
  routes: { ViewMyFundUse: salesRoute(24631, () => import('./FeesPage')) },
  operations: feeOperations,
} satisfies SalesFeature;
