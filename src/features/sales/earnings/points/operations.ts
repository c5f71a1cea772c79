import type { PageParams } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { PointsBookings, PointsOverview } from './records';

export const pointsOperations = {
  /** The points alone, as the caller wants them. */
  getBdScore: operation<unknown, PageParams>(),
  getBdScoreV2: operation<PointsOverview, void>(),
  /** The rewards (`score_type` 1) or the penalties (2) of the last month. */
  getBdObtainScore: operation<PointsBookings, { score_type: number }>(),
};
