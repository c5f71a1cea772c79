import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { storeReviewOperations } from './operations';

export const storeReviewFeature = {
  routes: {
    StoreReview: salesPage(24509, () => import('./StoreReviewPage')),
    StorePhoto: salesPage(24510, () => import('./DoorPhotoPage')),
    NewStoreReviewScreen: salesPage(24742, () => import('./NewStoreReviewPage')),
    ViewStoreReview: salesPage(24511, () => import('./ChangeReviewPage')),
    ViewAddressReview: salesPage(24512, () => import('./AddressMapPage')),
  },
  operations: storeReviewOperations,
} satisfies SalesFeature;
