import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { Leaderboard, Ranking } from './records';

export const leaderboardOperations = {
  getRankingListButton: operation<Ranking[], void>(),
  rankingList: operation<Leaderboard, { ranking_id?: Ranking['id']; time_dim?: Id }>(),
};
