import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { communityOperations } from './operations';

export const communityFeature = {
  routes: {
    ViewCHomePage: salesPage(24640, () => import('./clients/HomePage')),
    ViewCClientPage: salesPage(24641, () => import('./clients/ClientsPage')),
    ViewCMinePage: salesPage(24642, () => import('./mine/SalespersonMinePage')),
    CMine: salesPage(24643, () => import('./mine/ManagerMinePage')),
    ViewSearch: salesPage(24644, () => import('./clients/SearchPage')),
    ViewClueDetail: salesPage(24645, () => import('./clients/CluePage')),
  },
  operations: communityOperations,
} satisfies SalesFeature;
