import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { teamOperations } from './operations';

export const teamFeature = {
  routes: {
    Team: salesPage(24206, () => import('./TeamPage')),
    OrgDetail: salesPage(24549, () => import('./OrganisationPage')),
  },
  operations: teamOperations,
} satisfies SalesFeature;
