import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { launchOperations } from './operations';

export { advertiseConfig } from './advertisement';

export const launchFeature = {
  routes: { ViewLaunch: salesRoute(24534, () => import('./LaunchPage')) },
  operations: launchOperations,
} satisfies SalesFeature;
