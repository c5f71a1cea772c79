import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { storeReviewOperations } from './operations';

export const storeReviewFeature = {
  routes: {
    StoreReview: salesRoute(24509, () => import('./StoreReviewPage')),
    StorePhoto: salesRoute(24510, () => import('./DoorPhotoPage')),
    NewStoreReviewScreen: salesRoute(24742, () => import('./NewStoreReviewPage')),
    ViewStoreReview: salesRoute(24511, () => import('./ChangeReviewPage')),
    ViewAddressReview: salesRoute(24512, () => import('./AddressMapPage')),
  },
  operations: storeReviewOperations,
} satisfies SalesFeature;
