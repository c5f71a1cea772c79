import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { workbenchOperations } from './operations';

export const workbenchFeature = {
  routes: {
    ViewWorkbench: lazyPage(() => import('./WorkbenchPage')),
    ViewTeam: lazyPage(() => import('./TeamPage')),
  },
  operations: workbenchOperations,
} satisfies SalesFeature;
