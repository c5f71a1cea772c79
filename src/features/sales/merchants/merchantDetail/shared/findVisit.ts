import { sharePhoto } from '#/platform/images';
import { callsOf } from '#/shell/sales/feature';
import { merchantDetailOperations } from '../operations';

const { getRecordList } = callsOf(merchantDetailOperations);

/** The stored visit that has one of these photos, as long as it is among the newest. */
export async function findVisit(comp_id: string, photos: readonly string[], isPoi: boolean) {
  const query = { comp_id, offset: 0, limit: 10, is_poi: isPoi ? 1 : 0 };
  const { record_list = [] } = await getRecordList(query);
  return record_list.find(({ comp_images }) => sharePhoto(comp_images, photos));
}
