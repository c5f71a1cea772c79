import type { Flag, Id } from '../shared/records';

/** An area of the map on which managers distribute tasks. */
export interface ServiceArea {
  area_id?: Id;
  name?: string;
  company_count?: number;
  /** Its outline as a text. */
  border?: string;
}

/** A merchant on that map, and in the list of those collected for a task. */
export interface TaskCompany {
  comp_type?: Flag;
  company_info?: {
    company_id?: Id;
    name?: string;
    person_name?: string;
    phone?: string;
    address?: string;
    distance?: string;
    location?: { lat?: Id; lon?: Id };
    position_id?: Id;
    /** 1: it has been collected. */
    is_prepare_task?: Flag;
  };
  quota_bar?: { list?: { name?: string; value?: Id; desc?: string }[] };
}

interface NamedValue {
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

export interface TargetOptions {
  user_list?: { user_name?: string; position_id?: Id }[];
  date_list?: string[];
}
