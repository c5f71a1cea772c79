import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { afterSalesOperations } from './operations';

export const afterSalesFeature = {
  routes: { ViewReturnApplay: lazyPage(() => import('./ReturnApplicationPage')) },
  stores: {},
  actions: {},
  operations: afterSalesOperations,
} satisfies SalesFeature;
