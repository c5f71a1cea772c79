import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { toolsOperations } from './operations';

export const toolsFeature = {
  routes: {
    Tools: lazyPage(() => import('./ToolsPage')),
    NewTools: lazyPage(() => import('./AllToolsPage')),
  },
  operations: toolsOperations,
} satisfies SalesFeature;
