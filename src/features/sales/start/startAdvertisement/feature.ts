import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { launchOperations } from './operations';

export { advertiseConfig } from './advertisement';

export const launchFeature = {
  routes: { ViewLaunch: lazyPage(() => import('./LaunchPage')) },
  operations: launchOperations,
} satisfies SalesFeature;
