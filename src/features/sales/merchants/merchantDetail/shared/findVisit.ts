import { sharePhoto } from '#/platform/images';
import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { merchantDetailOperations } from '../operations';

const { getRecordList } = callsOf(merchantDetailOperations);

/** The newest visits to a merchant, or to a place that may become one. */
export async function newestVisits(comp_id: Id, isPoi: boolean) {
  const query = { comp_id, offset: 0, limit: 10, is_poi: isPoi ? 1 : 0 };
  const { record_list = [] } = await getRecordList(query);
  return record_list;
}

/** The stored visit that has one of these photos, as long as it is among the newest. */
export async function findVisit(companyId: string, photos: readonly string[], isPoi: boolean) {
  const visits = await newestVisits(companyId, isPoi);
  return visits.find(({ comp_images }) => sharePhoto(comp_images, photos));
}
