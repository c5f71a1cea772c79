import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { tradingTrendOperations } from './operations';

export const tradingTrendsFeature = {
  routes: {
    ViewTradingTrend: lazyPage(() => import('./TradingTrendPage')),
    ViewOrderTrender: lazyPage(() => import('./OrderTrendPage')),
    ViewSKUTrender: lazyPage(() => import('./SkuAnalysisPage')),
  },
  operations: tradingTrendOperations,
} satisfies SalesFeature;
