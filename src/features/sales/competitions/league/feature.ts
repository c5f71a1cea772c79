import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { leagueHomeOperations } from './operations';

export const leagueFeature = {
  routes: { ViewPKLeagueMsgDisplay: salesPage(24340, () => import('./LeagueHomePage')) },
  operations: leagueHomeOperations,
} satisfies SalesFeature;
