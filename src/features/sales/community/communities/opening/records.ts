import type { Id } from '#/platform/navigation';
import type { Point } from '#/shell/sales/position';
import type { ClueRecord } from '../shared/records';

/** Who leads a community, as it is typed. */
export interface LeaderFields {
  person_name: string;
  phone: string;
  id_card: string;
  wx_name: string;
  wx_num: string;
  kp_address: string;
}

/** Where a community's orders are handed out. */
export interface PlaceFields {
  poi_name: string;
  type?: number;
  type_name: string;
  province: string;
  city: string;
  region: string;
  poi_address: string;
  target_location?: Point;
}

export interface SentLeader extends LeaderFields {
  kp_id?: Id;
}

export interface SentPlace extends Omit<PlaceFields, 'type_name'> {
  kp_id?: Id;
  poi_id?: Id;
  /** Where the salesperson is. */
  point: Point;
}

const text = (value: unknown) => String(value ?? '');

export const leaderFieldsOf = (clue: ClueRecord): LeaderFields => ({
  person_name: text(clue.person_name),
  phone: text(clue.phone),
  id_card: text(clue.id_card),
  wx_name: text(clue.wx_name),
  wx_num: text(clue.wx_num),
  kp_address: text(clue.kp_address),
});

export const placeFieldsOf = (clue: ClueRecord): PlaceFields => ({
  poi_name: text(clue.poi_name),
  type: clue.type === undefined ? undefined : Number(clue.type),
  type_name: text(clue.type_name),
  province: text(clue.province),
  city: text(clue.city),
  region: text(clue.region),
  poi_address: text(clue.poi_address),
  target_location: clue.location,
});

/** The pick-up point in words. */
export const areaOf = ({ province, city, region }: PlaceFields) => `${province}${city}${region}`;

export const isFilled = <Fields extends object>(fields: Fields, names: readonly (keyof Fields)[]) =>
  names.every(name => String(fields[name] ?? '').trim() !== '');
