/*
 * Registers the place picker under its route, loaded through a dynamic import.
 */
import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';

export const placePickerFeature = {
  routes: { ViewChoseMerchantAddress: salesRoute(24518, () => import('./PlacePickerPage')) },
  operations: {},
} satisfies SalesFeature;
