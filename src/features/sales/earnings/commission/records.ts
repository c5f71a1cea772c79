import type { Id } from '#/platform/navigation';
import type { Figure, Flag } from '#/platform/numbers';

/** One figure of a salesperson's commission. */
export interface CommissionFigure {
  group?: Id;
  quota_value?: Figure;
  quota_desc?: string;
  /** A few letters beside the figure. */
  new_desc?: string;
  /** Explains the figure. */
  quota_message?: string;
}

/** The title row of a group of figures. */
export interface CommissionHeader {
  group?: Id;
  header_name?: string;
  header_desc?: string;
  /** A link of the server's. */
  jump_content?: string;
}

export interface Commission {
  /** The days that the current amount covers. */
  this_interval_desc?: string;
  this_month_number?: Figure;
  this_month_salary?: Figure;
  last_month_salary?: Figure;
  before_last_salary?: Figure;
  /** How the salesperson stands to the rules; see `rules`. */
  document_status?: Id;
  document_desc?: string;
  /** 1: earlier months can be looked at. */
  show_history?: Flag;
  salary_json?: CommissionFigure[];
  header_list?: CommissionHeader[];
}

export interface GoodsCategory {
  class_name: string;
  class_type: number;
}

/** A merchant with the categories that he has bought for the first time. */
export interface NewCategories {
  company_name?: string;
  company_id?: Id;
  class_list?: { class_name?: string; date?: string; money?: Figure }[];
}

/** What the commission may come to, and what it is made of. */
export interface ReferenceCommission {
  salary_money?: Figure;
  commission_days?: string;
  /** What the payments bring. */
  pre_money?: Figure;
  /** The payments themselves. */
  rec_money?: Figure;
  protect_ration?: Figure;
  /** Of this month. */
  core_alive_threshold_count_1?: Figure;
  core_alive_threshold_count_2?: Figure;
}
