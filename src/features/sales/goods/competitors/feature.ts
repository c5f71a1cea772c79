import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { competitorOperations } from './operations';

export const competitorsFeature = {
  routes: {
    Quaylo: salesPage(24419, () => import('./ReportRecordsPage')),
    ViewCompeteReport: salesPage(24420, () => import('./MerchantStatePage')),
    Reason: salesPage(24421, () => import('./ReasonPage')),
    SearchForQuayloGoods: salesPage(24422, () => import('./GoodsReportPage')),
    CommitGoodsList: salesPage(24423, () => import('./ReportedGoodsPage')),
  },
  operations: competitorOperations,
} satisfies SalesFeature;
