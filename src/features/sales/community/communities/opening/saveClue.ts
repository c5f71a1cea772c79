import dayjs from 'dayjs';
import { same } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { roughPosition } from '#/shell/sales/position';
import { findClues, findLeaders } from '../lists';
import { communityOperations } from '../operations';
import type { Clue } from '../shared/records';
import type { LeaderFields, PlaceFields, SentPlace } from './records';

const { updateKpClue, changeKpClue, updatePoiClue, changePoiClue } = callsOf(communityOperations);

const digitsOf = (phone: unknown) => String(phone ?? '').replaceAll(' ', '');

const isNewSince = ({ create_time }: Clue, since: number) => !dayjs(create_time).isBefore(since, 'day');

/** Stores who could lead a community, and gives the id of that clue. What may be stored of him already is changed. */
export async function saveLeader(fields: LeaderFields, kp_id?: Id) {
  const leader = { ...fields, phone: digitsOf(fields.phone) };
  const find = async (_: unknown, since: number) =>
    (await findLeaders())?.find(clue => digitsOf(clue.phone) === leader.phone && isNewSince(clue, since));
  // A failure mustn't be reported with what it says of a person.
  const options = { find, reportParams: { kp_id } };
  const known = kp_id ?? (await updateKpClue(leader, { ...options, onlyLooks: true }))?.kp_id;
  if (!known) return (await updateKpClue(leader, options)).kp_id;
  await changeKpClue({ ...leader, kp_id: known }, { reportParams: { kp_id: known } });
  return known;
}

/** A leader may have several places. One that was corrected since it was sent keeps its name or its address. */
const isSamePlace = (one: SentPlace, other: SentPlace) =>
  one.poi_name === other.poi_name || (one.poi_address !== '' && one.poi_address === other.poi_address);

/** A place that was stored for a leader is listed with him. */
async function findPlace({ kp_id, poi_name }: SentPlace, since: number) {
  const clues = await findClues(poi_name, false);
  return clues?.find(
    clue => clue.poi_name === poi_name && same(clue.kp_id, kp_id) && isNewSince(clue, since),
  );
}

/** Stores where a community could open, and gives the id of that clue. What may be stored of it already is changed. */
export async function savePlace(fields: PlaceFields, { kp_id, poi_id }: { kp_id?: Id; poi_id?: Id }) {
  const { type_name: _, ...sent } = fields;
  const { lat = 0, lon = 0 } = await roughPosition();
  const place = { ...sent, point: { lat, lon }, ...(kp_id && { kp_id }) };
  // One without a leader can't be told from others.
  const find = async (earlier: SentPlace, since: number) =>
    isSamePlace(earlier, place) ? findPlace(earlier, since) : undefined;
  const options = kp_id ? { find } : {};
  const known = poi_id ?? (await updatePoiClue(place, { ...options, onlyLooks: true }))?.poi_id;
  if (!known) return (await updatePoiClue(place, options)).poi_id;
  await changePoiClue({ ...place, poi_id: known });
  return known;
}
