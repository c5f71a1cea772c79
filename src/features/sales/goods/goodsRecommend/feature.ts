import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { goodsRecommendOperations } from './operations';

export const goodsRecommendFeature = {
  routes: {
    ViewGoodRecommend: lazyPage(() => import('./RecommendPage')),
    ViewGoodDetail: lazyPage(() => import('./detail/GoodsDetailPage')),
    ViewRecommendSubmit: lazyPage(() => import('./FavouritesPage')),
    ViewRecommendSearch: lazyPage(() => import('./SearchPage')),
  },
  operations: goodsRecommendOperations,
} satisfies SalesFeature;
