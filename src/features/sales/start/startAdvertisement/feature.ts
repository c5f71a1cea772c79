import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { launchOperations } from './operations';

export { advertiseConfig } from './advertisement';

export const launchFeature = {
  routes: { ViewLaunch: salesPage(24534, () => import('./LaunchPage')) },
  operations: launchOperations,
} satisfies SalesFeature;
