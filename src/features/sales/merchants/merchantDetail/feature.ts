import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { demandOperations } from './cards/operations';
import { dropProtectOperations } from './dropProtect/operations';
import { lockPriceOperations } from './lockPrice/operations';
import { merchantDetailOperations } from './operations';
import { orderAnalysisOperations } from './orderAnalysis/operations';
import { stewardOperations } from './stewards/operations';

export const merchantDetailFeature = {
  routes: {
    ViewNewStoreDetail: salesPage(24458, () => import('./NewStoreDetailPage')),
    StoreDetail: salesPage(24459, () => import('./oldPage/StoreDetailPage')),
    ViewServiceEvaluation: salesPage(24460, () => import('./serviceEvaluation/ServiceEvaluationPage')),
    ViewNewCategory: salesPage(24461, () => import('./NewCategoryPage')),
    ViewRiderAssign: salesPage(24462, () => import('./stewards/StewardPage')),
    ViewSearchDriver: salesPage(24463, () => import('./stewards/AdvisedStewardsPage')),
    ViewSearchDriverInput: salesPage(24464, () => import('./stewards/StewardSearchPage')),
    ViewStoreTags: salesPage(24465, () => import('./tags/StoreTagsPage')),
    ViewStoreTagList: salesPage(24466, () => import('./tags/StoreTagListPage')),
    ViewStoreTagEdit: salesPage(24467, () => import('./tags/StoreTagEditPage')),
    ViewDropProtectClaim: salesPage(24468, () => import('./dropProtect/DropProtectClaimPage')),
    ViewLockPrice: salesPage(24469, () => import('./lockPrice/LockPricePage')),
    ViewLockPriceManager: salesPage(24470, () => import('./lockPrice/LockPriceManagerPage')),
    ViewSendEmail: salesPage(24471, () => import('./lockPrice/SendEmailPage')),
    ViewOrderAnalysis: salesPage(24472, () => import('./orderAnalysis/OrderAnalysisPage')),
  },
  operations: {
    ...merchantDetailOperations,
    ...demandOperations,
    ...orderAnalysisOperations,
    ...stewardOperations,
    ...lockPriceOperations,
    ...dropProtectOperations,
  },
} satisfies SalesFeature;
