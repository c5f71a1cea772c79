import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { replenishRecordOperations } from './operations';

export const replenishRecordsFeature = {
  routes: {
    ViewReplenishGoodsPickList: salesRoute(24588, () => import('./GoodsChoicePage')),
    ViewFillReplenishInfo: salesRoute(24589, () => import('./ClaimPage')),
    ViewReplenishRecord: salesRoute(24590, () => import('./RecordListPage')),
    ViewReplenishRecordDetail: salesRoute(24591, () => import('./RecordDetailPage')),
  },
  operations: replenishRecordOperations,
} satisfies SalesFeature;
