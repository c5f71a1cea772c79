import type { Id } from '#/platform/navigation';

interface MapPoint {
  lat: number | string;
  lon: number | string;
}

/** What a merchant was and what he says that he is now. */
export interface StoreChange {
  base_name?: string;
  base_address?: string;
  base_point?: MapPoint;
  /** Without a new name he keeps the old one. */
  target_name?: string;
  target_address?: string;
  target_point?: MapPoint;
  /** Between the two addresses. */
  distance?: Id;
  /** When a new store was registered. */
  create_time?: string;
}

/** A store that looks like the one under review. */
export interface SuspectStore {
  id: Id;
  name?: string;
  /** 1 open. */
  status?: number;
  /** 1 when the user may close it. */
  is_power?: number;
  phone?: string;
  person_name?: string;
  distance?: Id;
}

export const NEW_STORE = 13;
const CHANGED_STORE = 14;

export interface StoreReview {
  object_type?: number;
  task_crm_id?: Id;
  task_verify_id?: Id;
  modify?: StoreChange;
  question_companys?: SuspectStore[];
  /** Why a store can't be passed, by the service's keys. */
  no_verify_reason?: Record<string, string>;
}

/** Without anything to review the service answers an empty record. */
export const isOpen = (review?: StoreReview) =>
  [NEW_STORE, CHANGED_STORE].includes(Number(review?.object_type));

/** The photo of the store's door that the service has, and where it was taken. */
export interface PhotoOnFile {
  pic?: string;
  shot_address?: string;
  shot_lat?: Id;
  shot_lng?: Id;
}

/** A photo of the door taken now. */
export interface DoorPhoto {
  op_facade?: string;
  shot_lat?: Id;
  shot_lng?: Id;
}

/** Why a store isn't passed, or is closed. */
export interface Rejection {
  close_type?: string;
  op_desc?: string;
}

export enum Result {
  passed = 1,
  rejected = 2,
  /** The merchant buys for himself or his family. */
  household = 3,
}

/** What a rejection still lacks. */
export function lackOf({ close_type, op_desc }: Rejection) {
  if (!op_desc) return '请填写原因';
  return close_type ? undefined : '请选择一个原因';
}

/** The places of a store that has moved, for a map; undefined when one of them isn't known. */
export function placesOf({ base_point, target_point }: StoreChange) {
  if (!base_point || !target_point) return undefined;
  const place = ({ lat, lon }: MapPoint, tag: string) => ({
    latitude: Number(lat),
    longitude: Number(lon),
    tag,
  });
  const isSame = base_point.lat === target_point.lat && base_point.lon === target_point.lon;
  return isSame
    ? [place(base_point, '新旧地址一致')]
    : [place(base_point, '旧地址'), place(target_point, '新地址')];
}
