/*
 * Ties three route names to pages that are imported on demand, and hands on the operations. The
 * satisfies clause checks the shape without widening the route names.
 */
import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { activityOperations } from './operations';

export const activitiesFeature = {
  routes: {
    ViewActivityDetail: salesRoute(24628, () => import('./ActivityPage')),
    ViewChargeActDetail: salesRoute(24629, () => import('./RechargePage')),
    ViewRedPacketRain: salesRoute(24630, () => import('./RedPacketsPage')),
  },
  operations: activityOperations,
} satisfies SalesFeature;
