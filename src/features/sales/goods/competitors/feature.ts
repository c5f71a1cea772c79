import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { competitorOperations } from './operations';

export const competitorsFeature = {
  routes: {
    Quaylo: salesRoute(24419, () => import('./ReportRecordsPage')),
    ViewCompeteReport: salesRoute(24420, () => import('./MerchantStatePage')),
    Reason: salesRoute(24421, () => import('./ReasonPage')),
    SearchForQuayloGoods: salesRoute(24422, () => import('./GoodsReportPage')),
    CommitGoodsList: salesRoute(24423, () => import('./ReportedGoodsPage')),
  },
  operations: competitorOperations,
} satisfies SalesFeature;
