import { same } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { roughPosition } from '#/shell/sales/position';
import { findClues } from '../lists';
import { communityOperations } from '../operations';
import { type LeaderFields, type PlaceFields, placeFieldsOf } from './records';

const { updateKpClue, updatePoiClue } = callsOf(communityOperations);

/** Stores who could lead a community, and gives the id of that clue. */
export async function saveLeader(leader: LeaderFields, kp_id?: Id) {
  const phone = leader.phone.replaceAll(' ', '');
  // A failure mustn't be reported with what it says of a person.
  const answer = await updateKpClue(
    { ...leader, phone, ...(kp_id && { kp_id }) },
    { reportParams: { kp_id } },
  );
  return answer.kp_id ?? kp_id;
}

const placeKeys = ['poi_name', 'poi_address', 'province', 'city', 'region', 'type'] as const;

const isSamePlace = (one: Omit<PlaceFields, 'type_name'>, other: PlaceFields) =>
  placeKeys.every(key => one[key] === other[key]);

/** Stores where a community could open, and gives the id of that clue. */
export async function savePlace({ type_name: _, ...place }: PlaceFields, ids: { kp_id?: Id; poi_id?: Id }) {
  const { lat = 0, lon = 0 } = await roughPosition();
  const { kp_id, poi_id } = ids;
  // A place is listed with its leader. One without a leader can't be told from others.
  const find = async () =>
    (await findClues(place.poi_name, false))?.find(
      clue => same(clue.kp_id, kp_id) && isSamePlace(place, placeFieldsOf(clue)),
    );
  const answer = await updatePoiClue(
    { ...place, point: { lat, lon }, ...(kp_id && { kp_id }), ...(poi_id && { poi_id }) },
    kp_id && !poi_id ? { find } : {},
  );
  return answer.poi_id ?? poi_id;
}
