import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { similarGoodsOperations } from './operations';

export const similarGoodsFeature = {
  routes: { ViewDemandSimilarList: salesPage(24444, () => import('./SimilarGoodsPage')) },
  operations: similarGoodsOperations,
} satisfies SalesFeature;
