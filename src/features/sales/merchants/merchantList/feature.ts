import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { merchantTabOperations } from './operations';

export const merchantTabFeature = {
  routes: { ListMode: salesRoute(17202, () => import('./ListModePage')) },
  operations: merchantTabOperations,
} satisfies SalesFeature;
