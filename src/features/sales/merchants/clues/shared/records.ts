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
