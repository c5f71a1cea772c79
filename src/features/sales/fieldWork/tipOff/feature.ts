import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { tipOffOperations } from './operations';

export const tipOffFeature = {
  routes: { ViewRevelation: lazyPage(() => import('./TipOffPage')) },
  operations: tipOffOperations,
} satisfies SalesFeature;
