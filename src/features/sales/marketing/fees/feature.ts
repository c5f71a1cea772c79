import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { feeOperations } from './operations';

export const feesFeature = {
  routes: { ViewMyFundUse: salesPage(24631, () => import('./FeesPage')) },
  operations: feeOperations,
} satisfies SalesFeature;
