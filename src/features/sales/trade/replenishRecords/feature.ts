import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { replenishRecordOperations } from './operations';

export const replenishRecordsFeature = {
  routes: {
    ViewReplenishGoodsPickList: salesPage(24588, () => import('./GoodsChoicePage')),
    ViewFillReplenishInfo: salesPage(24589, () => import('./ClaimPage')),
    ViewReplenishRecord: salesPage(24590, () => import('./RecordListPage')),
    ViewReplenishRecordDetail: salesPage(24591, () => import('./RecordDetailPage')),
  },
  operations: replenishRecordOperations,
} satisfies SalesFeature;
