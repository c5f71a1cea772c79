import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { demandOperations } from './cards/operations';
import { dropProtectOperations } from './dropProtect/operations';
import { lockPriceOperations } from './lockPrice/operations';
import { merchantDetailOperations } from './operations';
import { orderAnalysisOperations } from './orderAnalysis/operations';
import { stewardOperations } from './stewards/operations';

export const merchantDetailFeature = {
  routes: {
    ViewNewStoreDetail: lazyPage(() => import('./NewStoreDetailPage')),
    StoreDetail: lazyPage(() => import('./oldPage/StoreDetailPage')),
    ViewServiceEvaluation: lazyPage(() => import('./serviceEvaluation/ServiceEvaluationPage')),
    ViewNewCategory: lazyPage(() => import('./NewCategoryPage')),
    ViewRiderAssign: lazyPage(() => import('./stewards/StewardPage')),
    ViewSearchDriver: lazyPage(() => import('./stewards/AdvisedStewardsPage')),
    ViewSearchDriverInput: lazyPage(() => import('./stewards/StewardSearchPage')),
    ViewStoreTags: lazyPage(() => import('./tags/StoreTagsPage')),
    ViewStoreTagList: lazyPage(() => import('./tags/StoreTagListPage')),
    ViewStoreTagEdit: lazyPage(() => import('./tags/StoreTagEditPage')),
    ViewDropProtectClaim: lazyPage(() => import('./dropProtect/DropProtectClaimPage')),
    ViewLockPrice: lazyPage(() => import('./lockPrice/LockPricePage')),
    ViewLockPriceManager: lazyPage(() => import('./lockPrice/LockPriceManagerPage')),
    ViewSendEmail: lazyPage(() => import('./lockPrice/SendEmailPage')),
    ViewOrderAnalysis: lazyPage(() => import('./orderAnalysis/OrderAnalysisPage')),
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
