import type { Id } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';

/** A salesperson, or an organisation below the one on show, with its figures. */
export interface Member {
  bd_id?: Id;
  bd_name?: string;
  position_id?: Id;
  role_code?: Id;
  org_id?: Id;
  org_name?: string;
  /** How many salespeople an organisation has. */
  bd_count?: number;
  all_money?: Figure;
  day_live?: Figure;
  community_avg?: Figure;
}

export interface MemberQuery {
  date_type: Id;
  /** What the rows are sorted by, and in which direction. */
  filter: { key: string; value: Id; name?: string };
  page?: number;
  limit?: number;
  org_id?: Id;
}

export interface MembersAnswer {
  list?: Member[];
  /** How many salespeople there are. */
  bd_count?: number;
}

export interface SortField {
  key: string;
  filter_name: string;
  menu: { name: string; value: Id }[];
}
