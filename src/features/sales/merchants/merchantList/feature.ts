import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { merchantListOperations } from './operations';

export const merchantListFeature = {
  routes: { ListMode: salesRoute(17202, () => import('./ListModePage')) },
  operations: merchantListOperations,
} satisfies SalesFeature;
