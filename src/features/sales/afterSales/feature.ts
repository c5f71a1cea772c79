import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { exchangeOperations } from './exchange/operations';
import { afterSalesOperations } from './operations';
import { caseOperations } from './shared/operations';

export const afterSalesFeature = {
  routes: {
    ViewApply: lazyPage(() => import('./apply/OrderGoodsPage')),
    ViewApplyType: lazyPage(() => import('./apply/ApplicationKindPage')),
    ViewReturnTypeSel: lazyPage(() => import('./apply/ReturnOrCompensationPage')),
    ViewReturnApplay: lazyPage(() => import('./apply/ReturnPage')),
    ViewCompensateApply: lazyPage(() => import('./apply/CompensationPage')),
    ViewPromiseCompensateApply: lazyPage(() => import('./apply/PromisePage')),
    ViewReplenishGoods: lazyPage(() => import('./exchange/ExchangePage')),
    ViewReplenishInfo: lazyPage(() => import('./exchange/ReimbursementPage')),
    ViewApplySuccess: lazyPage(() => import('./exchange/ResultPage')),
  },
  stores: {},
  actions: {},
  operations: { ...afterSalesOperations, ...caseOperations, ...exchangeOperations },
} satisfies SalesFeature;
