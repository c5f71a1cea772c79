import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { toolsOperations } from './operations';

export const toolsFeature = {
  routes: {
    Tools: salesPage(24204, () => import('./ToolsPage')),
    NewTools: salesPage(24535, () => import('./AllToolsPage')),
  },
  operations: toolsOperations,
} satisfies SalesFeature;
