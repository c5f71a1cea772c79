import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { competitorOperations } from './operations';

export const competitorsFeature = {
  routes: {
    Quaylo: lazyPage(() => import('./ReportRecordsPage')),
    ViewCompeteReport: lazyPage(() => import('./MerchantStatePage')),
    Reason: lazyPage(() => import('./ReasonPage')),
    SearchForQuayloGoods: lazyPage(() => import('./GoodsReportPage')),
    CommitGoodsList: lazyPage(() => import('./ReportedGoodsPage')),
  },
  operations: competitorOperations,
} satisfies SalesFeature;
