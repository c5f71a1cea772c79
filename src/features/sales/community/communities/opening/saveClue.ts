import { same } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { roughPosition } from '#/shell/sales/position';
import { findClues, findLeaders } from '../lists';
import { communityOperations } from '../operations';
import { type LeaderFields, type PlaceFields, placeFieldsOf } from './records';

const { updateKpClue, updatePoiClue } = callsOf(communityOperations);

const digitsOf = (phone: unknown) => String(phone ?? '').replaceAll(' ', '');

/** A leader who was stored lately. Under another name, his number may have been mistyped. */
export async function findLeader({ person_name, phone }: LeaderFields) {
  const clues = await findLeaders();
  return clues?.find(clue => clue.person_name === person_name && digitsOf(clue.phone) === digitsOf(phone));
}

/** What is stored already is only changed: without an answer, the same may be sent again unasked. */
const onlyChanges = { find: async () => undefined };

/** Stores who could lead a community, and gives the id of that clue. */
export async function saveLeader(leader: LeaderFields, kp_id?: Id) {
  const phone = digitsOf(leader.phone);
  // A failure mustn't be reported with what it says of a person.
  const answer = await updateKpClue(
    { ...leader, phone, ...(kp_id && { kp_id }) },
    { reportParams: { kp_id }, ...(kp_id && onlyChanges) },
  );
  return answer.kp_id ?? kp_id;
}

const placeKeys = ['poi_name', 'poi_address', 'province', 'city', 'region', 'type'] as const;

const isSamePlace = (one: PlaceFields, other: PlaceFields) => placeKeys.every(key => one[key] === other[key]);

/** A place that was stored for a leader. It is listed with him; one without a leader can't be told from others. */
export async function findPlace(place: PlaceFields, kp_id?: Id) {
  if (!kp_id) return undefined;
  const clues = await findClues(place.poi_name, false);
  return clues?.find(clue => same(clue.kp_id, kp_id) && isSamePlace(place, placeFieldsOf(clue)));
}

/** Stores where a community could open, and gives the id of that clue. */
export async function savePlace(place: PlaceFields, { kp_id, poi_id }: { kp_id?: Id; poi_id?: Id }) {
  const { type_name: _, ...sent } = place;
  const { lat = 0, lon = 0 } = await roughPosition();
  const find = () => findPlace(place, kp_id);
  const answer = await updatePoiClue(
    { ...sent, point: { lat, lon }, ...(kp_id && { kp_id }), ...(poi_id && { poi_id }) },
    poi_id ? onlyChanges : kp_id ? { find } : {},
  );
  return answer.poi_id ?? poi_id;
}
