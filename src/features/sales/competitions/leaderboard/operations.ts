import { operation } from '#/shell/sales/operation';
import type { Leaderboard, Ranking } from './records';

export const leaderboardOperations = {
  getRankingListButton: operation<Ranking[]>(),
  rankingList: operation<Leaderboard>(),
};
