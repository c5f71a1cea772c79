import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { merchantTabOperations } from './operations';

export const merchantTabFeature = {
  routes: { ListMode: lazyPage(() => import('./ListModePage')) },
  operations: merchantTabOperations,
} satisfies SalesFeature;
