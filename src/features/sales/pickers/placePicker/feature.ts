import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';

export const placesFeature = {
  routes: { ViewChoseMerchantAddress: lazyPage(() => import('./PlacePickerPage')) },
  operations: {},
} satisfies SalesFeature;
