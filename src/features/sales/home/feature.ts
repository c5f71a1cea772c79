import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { homeOperations } from './operations';

export const homeFeature = {
  routes: { HomePage: lazyPage(() => import('./HomePage')) },
  stores: {},
  actions: {},
  operations: homeOperations,
} satisfies SalesFeature;
