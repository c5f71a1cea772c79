import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { leaderboardOperations } from './operations';

export const leaderboardFeature = {
  routes: { ViewRankList: salesRoute(24301, () => import('./LeaderboardPage')) },
  operations: leaderboardOperations,
} satisfies SalesFeature;
