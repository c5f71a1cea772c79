import type { Id } from '#/platform/navigation';
import type { Flag } from '#/platform/numbers';

/** A day's target that a salesperson can take. */
export interface GrabTarget {
  target_ident?: Id;
  target_name?: string;
  target_desc?: string;
  /** The reward in words. */
  worth_desc?: string;
  /** 2: it can be taken. */
  status?: Flag;
  /** Places in all and those left. */
  volume?: Id;
  remain?: Id;
}

/** A target that the salesperson has taken. */
export interface TakenTarget {
  target_id?: Id;
  target_name?: string;
  target_desc?: string;
  worth_desc?: string;
  worth_name?: string;
  worth_thumb_img?: string;
  target_value?: Id;
  current_value?: Id;
  complete_percent?: string;
  target_start_date?: string;
  /** 1 running, 2 missed, 3 reached, 4 its reward was received. */
  status?: Flag;
}

export interface GrabActivity {
  /** 2 a target has been taken today, 3 the campaign is over. */
  page_status?: Flag;
  /** Times in seconds. */
  take_start_time?: number;
  take_start_hour?: Id;
  take_end_time?: number;
  target_types?: GrabTarget[];
  current?: TakenTarget[];
  history?: TakenTarget[];
  has_to_receive?: Flag;
  next_tip?: string;
}

/** What the poster of a reached target shows. */
export interface GrabShare {
  /** In seconds. */
  start_at?: number;
  rank?: Id;
  target_name?: string;
  current_value?: Id;
  share_img?: string;
  worth_thumb_img?: string;
  user_name?: string;
  org_name?: string;
}

export interface BonusDay {
  /** "YYYYMMDD" */
  date?: string;
  status?: Flag;
  status_desc?: string;
  is_order?: Flag;
  is_grey?: Flag;
}

/** The bonus that one merchant's orders can bring. */
export interface BonusCalendar {
  activity_name?: string;
  remain_num?: Id;
  /** Names the places left, with "s%" for their number. */
  remain_desc?: string;
  salary_money?: Id;
  assess_target?: Id;
  assess_actual?: Id;
  quota_unit?: string;
  quota_desc?: string;
  rule_desc?: string;
  list?: BonusDay[];
}

export interface BonusLine {
  class_desc?: string;
  date?: string;
  salary?: Id;
}

/** A merchant who takes part in a bonus campaign. */
export interface BonusMerchant {
  company_id?: Id;
  company_name?: string;
}

export interface BonusStep {
  /** 1 running, 2 its bonus was earned, 3 missed, 4 out of reach. */
  status?: Flag;
}

/** How far one merchant is. */
export interface BonusSteps {
  process_list?: BonusStep[];
}
