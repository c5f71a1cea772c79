import { within } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { loading } from '#/shell/common/loading';
import { callsOf } from '#/shell/sales/feature';
import { currentPosition } from '#/shell/sales/position';
import { communityOperations } from '../operations';
import type { LeaderFields, PlaceFields } from './records';

const { updateKpClue, changeKpClue, updatePoiClue, changePoiClue } = callsOf(communityOperations);

const digitsOf = (phone: unknown) => String(phone ?? '').replaceAll(' ', '');

/** Stores who could lead a community, or changes him, and gives the id of that clue. */
export async function saveLeader(fields: LeaderFields, kp_id?: Id) {
  const leader = { ...fields, phone: digitsOf(fields.phone) };
  // A failure mustn't be reported with what it says of a person.
  const options = { reportParams: { kp_id } };
  if (!kp_id) return (await updateKpClue(leader, options)).kp_id;
  await changeKpClue({ ...leader, kp_id }, options);
  return kp_id;
}

const PATIENCE_MS = 5000;

/** What is stored isn't where the phone was before. */
async function placeOfNow() {
  const search = currentPosition().catch(() => undefined);
  return (await loading.during(within(PATIENCE_MS, search))) ?? { lat: 0, lon: 0 };
}

/** Stores where a community could open, or changes it, and gives the id of that clue. */
export async function savePlace(fields: PlaceFields, { kp_id, poi_id }: { kp_id?: Id; poi_id?: Id }) {
  const { type_name: _, ...sent } = fields;
  const { lat, lon } = await placeOfNow();
  const place = { ...sent, point: { lat, lon }, ...(kp_id && { kp_id }) };
  if (!poi_id) return (await updatePoiClue(place)).poi_id;
  await changePoiClue({ ...place, poi_id });
  return poi_id;
}
