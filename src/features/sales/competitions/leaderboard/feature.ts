import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { leaderboardOperations } from './operations';

export const leaderboardFeature = {
  routes: { ViewRankList: lazyPage(() => import('./LeaderboardPage')) },
  operations: leaderboardOperations,
} satisfies SalesFeature;
