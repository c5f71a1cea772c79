import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { storeReviewOperations } from './operations';

export const storeReviewFeature = {
  routes: {
    StoreReview: lazyPage(() => import('./StoreReviewPage')),
    StorePhoto: lazyPage(() => import('./DoorPhotoPage')),
    ViewStoreReview: lazyPage(() => import('./ChangeReviewPage')),
    ViewAddressReview: lazyPage(() => import('./AddressMapPage')),
  },
  operations: storeReviewOperations,
} satisfies SalesFeature;
