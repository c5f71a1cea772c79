import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { afterSalesOperations } from './operations';
import { caseOperations } from './shared/operations';

export const afterSalesFeature = {
  routes: { ViewReturnApplay: lazyPage(() => import('./ReturnApplicationPage')) },
  stores: {},
  actions: {},
  operations: { ...afterSalesOperations, ...caseOperations },
} satisfies SalesFeature;
