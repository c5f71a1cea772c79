import { isEmpty } from '#/platform/functions';
import { callsOf } from '#/shell/sales/feature';
import { communityOperations } from '../operations';
import { type ClueRecord, keysOf } from '../shared/records';

const { getClueDetail } = callsOf(communityOperations);

/** A clue as the service has it by now: colleagues change it as well, and a page may come back days later. */
export async function storedNow(clue: ClueRecord): Promise<ClueRecord> {
  const { kp_id, poi_id } = clue;
  if (isEmpty(kp_id) && isEmpty(poi_id)) return clue;
  const silently = { showLoading: false, isSilent: true };
  const { kp_info, poi_info } = await getClueDetail(keysOf(clue, 'KP+POI'), silently);
  // A leader may have other places, and only places are reviewed.
  const leader = !isEmpty(kp_id) && { ...kp_info, poi_id, status: clue.status };
  return { ...clue, ...leader, ...(!isEmpty(poi_id) && poi_info) };
}
