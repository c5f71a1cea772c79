import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { seasonLeagueOperations } from './operations';

export const seasonLeagueFeature = {
  routes: {
    ViewSalerLeagueSeason: salesPage(24670, () => import('./SeasonPage')),
    ViewSalerLeagueCoin: salesPage(24671, () => import('./PhasePage')),
    ViewSalerLeagueSession: salesPage(24672, () => import('./ProcessQuotaPage')),
    ViewTeamLeagueCoin: salesPage(24673, () => import('./TeamPage')),
  },
  operations: seasonLeagueOperations,
} satisfies SalesFeature;
