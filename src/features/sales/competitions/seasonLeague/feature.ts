/*
 * Ties the names of the four league pages to their modules, which are imported on demand, and adds
 * the operations they call. The pages pass these same names to goPage.
 */
import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { seasonLeagueOperations } from './operations';

export const seasonLeagueFeature = {
  routes: {
    ViewSalerLeagueSeason: salesRoute(24670, () => import('./SeasonPage')),
    ViewSalerLeagueCoin: salesRoute(24671, () => import('./PhasePage')),
    ViewSalerLeagueSession: salesRoute(24672, () => import('./ProcessQuotaPage')),
    ViewTeamLeagueCoin: salesRoute(24673, () => import('./TeamPage')),
  },
  operations: seasonLeagueOperations,
} satisfies SalesFeature;
