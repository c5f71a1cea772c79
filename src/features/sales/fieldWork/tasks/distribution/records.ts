import type { Id } from '#/platform/navigation';
import type { Flag } from '#/platform/numbers';
import type { StoreListRecord } from '../../visits/shared/merchantCard/records';

/** An area of the map on which managers distribute tasks. */
export interface ServiceArea {
  area_id?: Id;
  name?: string;
  company_count?: number;
  /** Its outline as a text. */
  border?: string;
}

/** A merchant on that map, and in the list of those collected for a task. */
export interface TaskCompany extends StoreListRecord {
  /** 1: it has been collected. */
  company_info?: StoreListRecord['company_info'] & { is_prepare_task?: Flag };
}

export interface NamedValue {
  name?: string;
  value?: Id;
}

/** What a task can be distributed with. */
export interface TaskOptions {
  task_list?: NamedValue[];
  task_end_time?: NamedValue[];
  /** The salespeople, by their positions. */
  bd_list?: NamedValue[];
}

/** A figure that a target can be set for. */
export interface TargetIndicator {
  target_name?: string;
  class_id?: Id;
}

export interface IndicatorGroup {
  class_name?: string;
  type_list?: TargetIndicator[];
}

export interface TargetOptions {
  user_list?: { user_name?: string; position_id?: Id }[];
  date_list?: string[];
  /** The chosen indicators, those of the first class, and all others. */
  type_list?: IndicatorGroup[];
}

/** What is done with merchants that are collected for a task. */
export const ADD = 1;
export const REMOVE = 2;

export const idOf = ({ company_info }: TaskCompany) => company_info?.company_id ?? '';
