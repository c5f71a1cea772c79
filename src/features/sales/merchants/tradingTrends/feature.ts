import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { tradingTrendOperations } from './operations';

export const tradingTrendsFeature = {
  routes: {
    ViewTradingTrend: salesRoute(24513, () => import('./TradingTrendPage')),
    ViewOrderTrender: salesRoute(24514, () => import('./OrderTrendPage')),
    ViewSKUTrender: salesRoute(24515, () => import('./SkuAnalysisPage')),
  },
  operations: tradingTrendOperations,
} satisfies SalesFeature;
