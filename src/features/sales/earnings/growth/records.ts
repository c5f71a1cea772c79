import type { Id } from '#/platform/navigation';
import type { Figure, Flag } from '#/platform/numbers';
import type { JumpAction } from '#/shell/sales/jumpTo';

/** What has to be reached for the next level. */
export interface PromotionTarget {
  target_name?: string;
  desc?: string;
  /** 1: it is reached. */
  is_complete?: Flag;
}

/** How the level has changed: 0 is a step down, 2 one up into another grade. */
export interface PromotionNotice {
  need_notice?: Flag;
  notice_type?: Id;
  promote_level_id?: Id;
  /** Tells how points are won and lost. */
  rule_knowledge_url?: string;
}

export interface Promotion {
  info?: PromotionNotice;
  quota_list?: PromotionTarget[];
}

/** A step of the ladder of levels. */
export interface LadderLevel {
  level_name?: string;
  level_title?: string;
  exp_require?: Figure;
  /** 1: the user's step to it is proposed. */
  is_draft?: Flag;
  /** When he reached it, in seconds. */
  c_t?: Figure;
}

/** Where points come from. */
export interface PointCategory {
  name?: string;
  cur?: Figure;
  increase?: Figure;
  /** Names its bookings at the service; without it there are none to look at. */
  tag?: Figure;
}

/** A kind of bookings, as the tab for it says. */
interface PointTab {
  tab_name?: string;
  /** Names the kind at the service; 0 for all of them. */
  action?: Figure;
}

export interface Ladder {
  level_list?: LadderLevel[];
  level_info?: { cur_exp?: Figure; exp_increase?: Figure };
  exp_list?: PointCategory[];
  exp_info?: PointTab[];
}

/** Points that were given or taken. */
export interface PointBooking extends Pick<JumpAction, 'jump_type' | 'jump_content'> {
  name?: string;
  date?: string;
  points?: Figure;
}

export interface PointBookings {
  data_list?: PointBooking[];
  total_count?: Figure;
  total_point?: Figure;
}

/** A record whose fields the service names itself. */
export type NamedFields = Record<string, Figure | undefined>;

export interface FieldRecords {
  /** The titles of the fields to show, by their keys. */
  cols?: Record<string, string>;
  list?: NamedFields[];
}
