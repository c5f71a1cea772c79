/*
 * Registers the team page and the organisation page as routes, each imported only on demand,
 * together with their operations.
 */
import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { teamOperations } from './operations';

export const teamFeature = {
  routes: {
    Team: salesRoute(24206, () => import('./TeamPage')),
    OrgDetail: salesRoute(24549, () => import('./OrganisationPage')),
  },
  operations: teamOperations,
} satisfies SalesFeature;
