import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { goodsRecommendOperations } from './operations';

export const goodsRecommendFeature = {
  routes: {
    ViewGoodRecommend: salesRoute(24426, () => import('./RecommendPage')),
    ViewGoodDetail: salesRoute(24427, () => import('./detail/GoodsDetailPage')),
    ViewRecommendSubmit: salesRoute(24428, () => import('./FavouritesPage')),
    ViewRecommendHistory: salesRoute(24750, () => import('./HistoryPage')),
    ViewRecommendSearch: salesRoute(24429, () => import('./SearchPage')),
  },
  operations: goodsRecommendOperations,
} satisfies SalesFeature;
