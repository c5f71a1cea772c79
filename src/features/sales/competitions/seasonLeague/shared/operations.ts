import { operation } from '#/shell/sales/operation';
import type { SeasonRankData } from '../records';

/** The season as a salesperson and as a manager sees it. */
export const seasonOperations = {
  getUserSeasonRankDataNew: operation<SeasonRankData, void>(),
  /** The older form of the same. */
  getUserSeasonRankData: operation<SeasonRankData, void>(),
  getUserSeasonRankDataForManager: operation<SeasonRankData, void>(),
};
