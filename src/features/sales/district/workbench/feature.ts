import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { workbenchOperations } from './operations';

export const workbenchFeature = {
  routes: {
    ViewWorkbench: salesPage(24312, () => import('./WorkbenchPage')),
    ViewTeam: salesPage(24313, () => import('./TeamPage')),
  },
  operations: workbenchOperations,
} satisfies SalesFeature;
