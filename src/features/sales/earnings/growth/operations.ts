import { operation } from '#/shell/sales/operation';
import type { FieldRecords, Ladder, PointBookings, Promotion } from './records';

export const growthOperations = {
  getPromoteList: operation<Promotion>(),
  /** The user has seen that his level has changed. */
  levelHasNotice: operation({ loading: false }),
  getLevelList: operation<Ladder>(),
  getPointList: operation<PointBookings>(),
  listPromoteDetail: operation<FieldRecords>(),
  listDimissionDetail: operation<FieldRecords>(),
  listComplaintDetail: operation<FieldRecords>(),
};
