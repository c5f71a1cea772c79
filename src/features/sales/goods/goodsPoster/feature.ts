import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { goodsPosterOperations } from './operations';

export const goodsPosterFeature = {
  routes: { ViewGoodPosterPage: salesPage(24425, () => import('./GoodsPosterPage')) },
  operations: goodsPosterOperations,
} satisfies SalesFeature;
