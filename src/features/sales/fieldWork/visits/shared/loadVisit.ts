import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { sessionInfo } from '#/shell/sales/session';
import { visitOperations } from '../operations';
import type { AccompanyRecord, VisitRecord } from './records';

const { getVisitRecordById, getAccompRecordById } = callsOf(visitOperations);

export interface LoadedVisit {
  visitDetail: VisitRecord;
  /** Only managers get to see it. */
  accompDetail?: AccompanyRecord;
}

/** A stored visit on site, with all that the signed-in user may know of it. */
export async function loadVisit(id: Id): Promise<LoadedVisit> {
  if (!sessionInfo.app.isManager) return { visitDetail: await getVisitRecordById({ record_id: id }) };
  const { visit = {}, accomp } = await getAccompRecordById({ id });
  return { visitDetail: visit, accompDetail: accomp };
}

/** A visit of `getSaleRecordList`, which names some fields otherwise, as the rows of lists show it. */
export const listedVisit = (record: VisitRecord): VisitRecord => ({
  ...record,
  comp_images: record.comp_images ?? record.imgs,
  visit_content: record.comment,
  visit_reason: record.desc,
  // Whoever came along, it is not for lists to remind him.
  accomp_status: 1,
});
