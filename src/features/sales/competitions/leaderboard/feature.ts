import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { leaderboardOperations } from './operations';

export const leaderboardFeature = {
  routes: { ViewRankList: salesPage(24301, () => import('./LeaderboardPage')) },
  operations: leaderboardOperations,
} satisfies SalesFeature;
