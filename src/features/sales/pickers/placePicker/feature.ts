import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';

export const placesFeature = {
  routes: { ViewChoseMerchantAddress: salesPage(24518, () => import('./PlacePickerPage')) },
  operations: {},
} satisfies SalesFeature;
