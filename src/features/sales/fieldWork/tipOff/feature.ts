import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { tipOffOperations } from './operations';

export const tipOffFeature = {
  routes: { ViewRevelation: salesRoute(24378, () => import('./TipOffPage')) },
  operations: tipOffOperations,
} satisfies SalesFeature;
