import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import type { Point } from '#/shell/sales/position';

/** A place where a group leader hands out what the neighbours have ordered together. */
export interface Community {
  community_id?: Id;
  community_name?: string;
  kp_name?: string;
  kp_phone?: string;
  location?: Point;
  distance?: string;
  create_time?: string;
  bd_id?: Id;
  position_id?: Id;
  tag_content?: { val?: Id; desc?: string; detail?: string }[];
}

/** All that is known of a community. */
export interface CommunityRecord
  extends Pick<Community, 'community_id' | 'location' | 'distance' | 'tag_content'> {
  poi_name?: string;
  org_name?: string;
  type_name?: string;
  poi_address?: string;
  person_name?: string;
  phone?: string;
  id_card?: string;
}

/** Where a community could open, who could lead one, or both. */
export type ClueKind = 'POI' | 'KP' | 'KP+POI';

export interface Clue {
  kp_id?: Id;
  poi_id?: Id;
  poi_name?: string;
  poi_address?: string;
  person_name?: string;
  phone?: string;
  location?: Point;
  distance?: string;
  create_time?: string;
  /** 1 and 2 while it is reviewed, 3 when that was refused. Of a leader, a text. */
  status?: Id;
  /** 4: the leader is a partner already. */
  status_code?: Id;
  operator_reason?: string;
}

/** All that is known of a clue. */
export interface ClueRecord extends Clue {
  listType?: ClueKind;
  org_name?: string;
  org_id?: Id;
  type_name?: string;
  type?: Id;
  province?: string;
  city?: string;
  region?: string;
  kp_address?: string;
  id_card?: string;
  wx_name?: string;
  wx_num?: Id;
}

export const isPartner = ({ status_code }: Clue) => Number(status_code) === 4;

export const isReviewed = ({ status }: Clue) => Number(status) === 1 || Number(status) === 2;

/** What names a clue of a kind. */
export const keysOf = ({ kp_id, poi_id }: Clue, kind: ClueKind) => ({
  ...(kind !== 'POI' && !isEmpty(kp_id) && { kp_id }),
  ...(kind !== 'KP' && !isEmpty(poi_id) && { poi_id }),
});
