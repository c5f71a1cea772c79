import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { goodsPosterOperations } from './operations';

export const goodsPosterFeature = {
  routes: { ViewGoodPosterPage: lazyPage(() => import('./GoodsPosterPage')) },
  operations: goodsPosterOperations,
} satisfies SalesFeature;
