import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { goodsRecommendOperations } from './operations';

export const goodsRecommendFeature = {
  routes: {
    ViewGoodRecommend: salesPage(24426, () => import('./RecommendPage')),
    ViewGoodDetail: salesPage(24427, () => import('./detail/GoodsDetailPage')),
    ViewRecommendSubmit: salesPage(24428, () => import('./FavouritesPage')),
    ViewRecommendSearch: salesPage(24429, () => import('./SearchPage')),
  },
  operations: goodsRecommendOperations,
} satisfies SalesFeature;
