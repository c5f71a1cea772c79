import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { tradingTrendOperations } from './operations';

export const tradingTrendsFeature = {
  routes: {
    ViewTradingTrend: salesPage(24513, () => import('./TradingTrendPage')),
    ViewOrderTrender: salesPage(24514, () => import('./OrderTrendPage')),
    ViewSKUTrender: salesPage(24515, () => import('./SkuAnalysisPage')),
  },
  operations: tradingTrendOperations,
} satisfies SalesFeature;
