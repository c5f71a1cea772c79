import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { tipOffOperations } from './operations';

export const tipOffFeature = {
  routes: { ViewRevelation: salesPage(24378, () => import('./TipOffPage')) },
  operations: tipOffOperations,
} satisfies SalesFeature;
