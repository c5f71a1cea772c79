/*
 * Registers the order tracking page, loaded through a dynamic import, together with the call that
 * it needs.
 */
import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { orderOperations } from './operations';

export const ordersFeature = {
  routes: { ViewOrderPath: lazyPage(() => import('./OrderTrackPage')) },
  stores: {},
  actions: {},
  operations: orderOperations,
} satisfies SalesFeature;
