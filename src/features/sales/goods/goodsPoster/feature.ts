import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { goodsPosterOperations } from './operations';

export const goodsPosterFeature = {
  routes: { ViewGoodPosterPage: salesRoute(24425, () => import('./GoodsPosterPage')) },
  operations: goodsPosterOperations,
} satisfies SalesFeature;
