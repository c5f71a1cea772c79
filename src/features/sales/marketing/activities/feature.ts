import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { activityOperations } from './operations';

export const activitiesFeature = {
  routes: {
    ViewActivityDetail: salesPage(24628, () => import('./ActivityPage')),
    ViewChargeActDetail: salesPage(24629, () => import('./RechargePage')),
    ViewRedPacketRain: salesPage(24630, () => import('./RedPacketsPage')),
  },
  operations: activityOperations,
} satisfies SalesFeature;
