import type { Id } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';
import { operation } from '#/shell/sales/operation';
import type { FieldRecords, Ladder, PointBookings, Promotion } from './records';

interface Page {
  offset: number;
  limit: number;
}

/** The kind of the records goes by a name of its own in each list. */
export type CauseQuery = Page & { month: string; [kind: string]: Id };

export const growthOperations = {
  getPromoteList: operation<Promotion, void>(),
  /** The user has seen that his level has changed. */
  levelHasNotice: operation<unknown, { promote_level_id?: Id }>({ loading: false }),
  getLevelList: operation<Ladder, void>(),
  getPointList: operation<PointBookings, Page & { month: string; tag_key: Figure }>(),
  listPromoteDetail: operation<FieldRecords, CauseQuery>(),
  listDimissionDetail: operation<FieldRecords, CauseQuery>(),
  listComplaintDetail: operation<FieldRecords, CauseQuery>(),
};
