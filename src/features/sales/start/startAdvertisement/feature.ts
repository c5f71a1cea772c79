import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { startAdvertisementOperations } from './operations';

export { advertiseConfig } from './advertisement';

export const startAdvertisementFeature = {
  routes: { ViewLaunch: salesRoute(24534, () => import('./LaunchPage')) },
  operations: startAdvertisementOperations,
} satisfies SalesFeature;
