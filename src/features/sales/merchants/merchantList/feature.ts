import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { merchantTabOperations } from './operations';

export const merchantTabFeature = {
  routes: { ListMode: salesPage(17202, () => import('./ListModePage')) },
  operations: merchantTabOperations,
} satisfies SalesFeature;
