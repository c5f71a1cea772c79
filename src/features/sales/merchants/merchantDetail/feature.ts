import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { demandOperations } from './cards/operations';
import { dropProtectOperations } from './dropProtect/operations';
import { lockPriceOperations } from './lockPrice/operations';
import { merchantDetailOperations } from './operations';
import { orderAnalysisOperations } from './orderAnalysis/operations';
import { stewardOperations } from './stewards/operations';

const serviceEvaluationPage = () => import('./serviceEvaluation/ServiceEvaluationPage');

export const merchantDetailFeature = {
  routes: {
    ViewNewStoreDetail: salesRoute(24458, () => import('./NewStoreDetailPage')),
    StoreDetail: salesRoute(24459, () => import('./oldPage/StoreDetailPage')),
    ViewServiceEvaluation: salesRoute(24460, serviceEvaluationPage),
    ViewServiceEvaluationTabs: salesRoute(24760, serviceEvaluationPage, { withServices: true }),
    ViewNewCategory: salesRoute(24461, () => import('./NewCategoryPage')),
    ViewRiderAssign: salesRoute(24462, () => import('./stewards/StewardPage')),
    ViewSearchDriver: salesRoute(24463, () => import('./stewards/AdvisedStewardsPage')),
    ViewSearchDriverInput: salesRoute(24464, () => import('./stewards/StewardSearchPage')),
    ViewStoreTags: salesRoute(24465, () => import('./tags/StoreTagsPage')),
    ViewStoreTagList: salesRoute(24466, () => import('./tags/StoreTagListPage')),
    ViewStoreTagEdit: salesRoute(24467, () => import('./tags/StoreTagEditPage')),
    ViewDropProtectClaim: salesRoute(24468, () => import('./dropProtect/DropProtectClaimPage')),
    ViewLockPrice: salesRoute(24469, () => import('./lockPrice/LockPricePage')),
    ViewLockPriceManager: salesRoute(24470, () => import('./lockPrice/LockPriceManagerPage')),
    ViewSendEmail: salesRoute(24471, () => import('./lockPrice/SendEmailPage')),
    ViewOrderAnalysis: salesRoute(24472, () => import('./orderAnalysis/OrderAnalysisPage')),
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
