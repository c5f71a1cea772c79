import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { teamOperations } from './operations';

export const leagueTeamsFeature = {
  routes: { ViewGroupDetail: salesPage(24350, () => import('./TeamPage')) },
  operations: teamOperations,
} satisfies SalesFeature;
