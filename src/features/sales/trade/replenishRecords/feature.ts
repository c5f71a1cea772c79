import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { replenishRecordOperations } from './operations';

export const replenishRecordsFeature = {
  routes: {
    ViewReplenishGoodsPickList: lazyPage(() => import('./GoodsChoicePage')),
    ViewFillReplenishInfo: lazyPage(() => import('./ClaimPage')),
    ViewReplenishRecord: lazyPage(() => import('./RecordListPage')),
    ViewReplenishRecordDetail: lazyPage(() => import('./RecordDetailPage')),
  },
  operations: replenishRecordOperations,
} satisfies SalesFeature;
