import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { teamOperations } from './operations';

export const teamFeature = {
  routes: {
    Team: lazyPage(() => import('./TeamPage')),
    OrgDetail: lazyPage(() => import('./OrganisationPage')),
  },
  operations: teamOperations,
} satisfies SalesFeature;
