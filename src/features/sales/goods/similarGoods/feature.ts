import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { similarGoodsOperations } from './operations';

export const similarGoodsFeature = {
  routes: { ViewDemandSimilarList: lazyPage(() => import('./SimilarGoodsPage')) },
  operations: similarGoodsOperations,
} satisfies SalesFeature;
