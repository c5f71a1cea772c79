import type { Id } from '#/platform/navigation';
import type { Flag } from '#/platform/numbers';

/** Labels by their keys. A record lists the keys that are whole numbers first, rising, as menus show them. */
export type Menu = Record<string, string>;

/** A place as the visit services know it. */
export interface Place {
  lat?: Id;
  lon?: Id;
}

/** Someone at a merchant's who can be met or called. */
export interface VisitContact {
  contact_id?: Id;
  name?: string;
  phone?: string;
}

/** A manager who can come along to a visit. */
export interface AccompanyingManager {
  user_id?: Id;
  user_name?: string;
  phone?: string;
  role_code?: Id;
  accompany_position_id?: Id;
}

/** A stored visit on site. Lists and details get different parts of it. */
export interface VisitRecord {
  id?: Id;
  comp_id?: Id;
  comp_name?: string;
  /** Of the salesperson. */
  bd_id?: Id;
  bd_name?: string;
  position_id?: Id;
  /** Its day in words, also for the pages that list what was done on that day. */
  date_key?: string;
  visit_reason?: string;
  visit_content?: string;
  /** Some lists name reason and content so. */
  desc?: string;
  comment?: string;
  /** Ids of stored photos, or addresses. */
  comp_images?: string[];
  imgs?: string[];
  contact_name?: string;
  contact_phone?: string;
  gis_address?: string;
  /** From the merchant, in words. */
  distance?: string;
  accomp_name?: string;
  /** 0: the manager who came along hasn't recorded it yet. */
  accomp_status?: Flag;
  visit_day?: string;
  visit_weekday?: string;
  visit_period?: string;
  /** How long it took, in words. */
  visit_sec?: string;
  /** The service doubts it: lists say so under one name, details under the other. */
  isUnusual?: Flag | boolean;
  is_unusual?: Flag | boolean;
}

/** A stored visit by phone. */
export interface PhoneVisitRecord {
  id?: Id;
  company_id?: Id;
  company_name?: string;
  bd_name?: string;
  /** Day and time. */
  date_key?: string;
  format_time?: string;
  /** 1: the call got through. */
  status?: Flag;
  visit_reason?: string;
  comment?: string;
  visit_person_name?: string;
  visit_person_phone?: string;
  comp_images?: string[];
  isUnusual?: Flag | boolean;
}

/** What a manager recorded of a visit that he came along to. */
export interface AccompanyRecord {
  accomp_name?: string;
  accomp_time?: string;
  gis_address?: string;
  accomp_proposal?: string;
  accomp_reason?: string;
  imgs?: string[];
}

/** Something that a salesperson did in the app for a merchant. */
export interface OperationRecord {
  date_key?: string;
  event_type?: string;
  extend_desc?: string;
  /** Whether that was during a visit, in words. */
  is_visit?: string;
}

/** What was done without being at the merchant's, by merchant or by day. */
export interface ToolVisitRecord {
  company_id?: Id;
  company_name?: string;
  date_key?: string;
  bd_id?: Id;
  bd_name?: string;
  position_id?: Id;
  visit_day?: string;
  visit_weekday?: string;
  event_num?: Id;
  tools_name?: string;
}

/** A manager's check of a visit. */
export interface CheckRecord {
  id?: Id;
  check_id?: Id;
  visit_id?: Id;
  company_id?: Id;
  company_name?: string;
  /** When, in words. */
  c_t?: string;
  check_address?: string;
  check_distance?: string;
  check_bd_name?: string;
  visit_bd_name?: string;
  accompany_name?: string;
  check_desc?: string;
  check_images?: string[];
  /** What was chosen, by group. */
  check_content?: { name?: string; content?: { name?: string }[] }[];
}

/** The checks of one visit. */
export interface VisitCheckList {
  /** Whether the user may add one. */
  isShowButton?: boolean;
  checkList?: CheckRecord[];
}

export interface CheckMenuGroup {
  check_name?: string;
  menu?: { value: Id; name: string }[];
}
