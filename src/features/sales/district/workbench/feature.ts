import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { workbenchOperations } from './operations';

export const workbenchFeature = {
  routes: {
    ViewWorkbench: salesRoute(24312, () => import('./WorkbenchPage')),
    ViewTeam: salesRoute(24313, () => import('./TeamPlaceholderPage')),
  },
  operations: workbenchOperations,
} satisfies SalesFeature;
