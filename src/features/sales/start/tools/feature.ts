import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { toolsOperations } from './operations';

export const toolsFeature = {
  routes: {
    Tools: salesRoute(24204, () => import('./ToolsPage')),
    NewTools: salesRoute(24535, () => import('./AllToolsPage')),
  },
  operations: toolsOperations,
} satisfies SalesFeature;
