import type { Id } from '#/platform/navigation';

/** A store that may become a merchant. The service knows merchants by the same record. */
export interface ClueRecord {
  poi_id?: Id;
  name?: string;
  latitude?: Id;
  longitude?: Id;
  address?: string;
  address_full?: string;
  store_master?: string;
  phone?: string;
  company_mainType?: { name: string }[];
  seat_num?: Id;
  main_dish?: string;
  place?: string;
  place_remark?: string;
  /** The id of the photo of its door. */
  facade_pic?: string;
}

export interface ClueContact {
  id?: Id;
  name?: string;
  phone?: string;
}

/** A place as a salesperson puts it down. */
export interface NewClue {
  name?: string;
  company_mainType?: { label: string; value: Id }[];
  seat_num?: string;
  main_dish?: string;
  place?: Id;
  /** What kind of place it is, where none of those on offer fits. */
  place_remark?: string;
  facade_pic?: string;
  facade_shot_lng?: Id;
  facade_shot_lat?: Id;
  address?: string;
  poi_latitude?: Id;
  poi_longitude?: Id;
  /** Floor and door. */
  address_detail?: string;
  person_name?: string;
  phone?: string;
}

interface ClueOption {
  code: Id;
  name: string;
}

/** What can be chosen of a place. */
export interface ClueOptions {
  busDayEnum?: ClueOption[];
  busHourEnum?: ClueOption[];
  storeScaleEnum?: ClueOption[];
}
