import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { roughPosition } from '#/shell/sales/position';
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

/** Stores where a community could open, or changes it, and gives the id of that clue. */
export async function savePlace(fields: PlaceFields, { kp_id, poi_id }: { kp_id?: Id; poi_id?: Id }) {
  const { type_name: _, ...sent } = fields;
  const { lat = 0, lon = 0 } = await roughPosition();
  const place = { ...sent, point: { lat, lon }, ...(kp_id && { kp_id }) };
  if (!poi_id) return (await updatePoiClue(place)).poi_id;
  await changePoiClue({ ...place, poi_id });
  return poi_id;
}
