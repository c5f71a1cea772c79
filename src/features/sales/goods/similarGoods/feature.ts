import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { similarGoodsOperations } from './operations';

export const similarGoodsFeature = {
  routes: { ViewDemandSimilarList: salesRoute(24444, () => import('./SimilarGoodsPage')) },
  operations: similarGoodsOperations,
} satisfies SalesFeature;
