import type { Id } from '#/platform/navigation';
import type { Flag } from '#/platform/numbers';

/** Words by their codes. */
export type Reasons = Record<string, string>;

export interface SkuFeedback {
  submit_reason_name?: string;
  desc?: string;
  images?: string[];
}

/** A task of the task centre. */
export interface CentreTask {
  task_id?: Id;
  /** 2 in progress, 3 done. */
  curr_status?: Flag;
  emergency_level?: Id;
  importance_level?: Id;
  task_type_name_cn?: string;
  task_type_desc?: string;
  /** In seconds. */
  valid_end_at?: Id;
}

interface TaskChoice {
  name?: string;
  value?: Id;
}

/** Something that has to be told about a task before it is done. */
export interface TaskItem {
  id?: Id;
  item_name_en?: string;
  item_name_cn?: string;
  /** "text", "radio" or "checkbox". */
  item_input_type?: string;
  /** The choices, or their JSON text. */
  item_value_set?: string | TaskChoice[];
  is_item_value_required?: Flag;
  /** The answer of a done task: a text, or the chosen values with "," between them. */
  action?: { task_type_action_item_value?: string };
}

/** A page that helps to do a task. */
export interface TaskTool {
  tool_name_cn?: string;
  /** How far it is, in words. */
  tool_value?: string;
  click_url?: string;
  click_params?: { company_id?: Id; has_order?: Flag } & Record<string, unknown>;
}

export interface TaskInfo {
  task_base_info?: CentreTask;
  task_item_and_action?: TaskItem[];
  task_type_action_tools?: TaskTool[];
}

export interface TaskType {
  task_type_id?: Id;
  task_type_name_cn?: string;
  task_type_name_en?: string;
}

/** A merchant with tasks of the task centre. */
export interface TaskMerchant {
  service_object_id?: Id;
  service_object_name?: string;
  emergency_level?: Id;
  importance_level?: Id;
  valid_end_at?: Id;
  task_type?: TaskType[];
}

export interface VipTask {
  id?: Id;
  /** 1 done. */
  status?: Flag;
  company_id?: Id;
  company_name?: string;
  extend?: {
    target?: string;
    remark?: string;
    create_time?: string;
    finish_time?: string;
    /** Who pushed the task. */
    op_name?: string;
    /** What was said when it was done. */
    feed_back?: string;
  };
}
