type Amount = number | string;

/** One figure of a salesperson's commission. */
export interface CommissionFigure {
  group?: Amount;
  quota_value?: Amount;
  quota_desc?: string;
  /** A few letters beside the figure. */
  new_desc?: string;
  /** Explains the figure. */
  quota_message?: string;
}

/** The title row of a group of figures. */
export interface CommissionHeader {
  group?: Amount;
  header_name?: string;
  header_desc?: string;
  /** A link of the server's. */
  jump_content?: string;
}

export interface Commission {
  /** The days that the current amount covers. */
  this_interval_desc?: string;
  this_month_number?: Amount;
  this_month_salary?: Amount;
  last_month_salary?: Amount;
  before_last_salary?: Amount;
  /** How the salesperson stands to the rules; see `rules`. */
  document_status?: Amount;
  document_desc?: string;
  /** 1: earlier months can be looked at. */
  show_history?: Amount;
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
  company_id?: Amount;
  class_list?: { class_name?: string; date?: string; money?: Amount }[];
}

/** What the commission may come to, and what it is made of. */
export interface ReferenceCommission {
  salary_money?: number | string;
  commission_days?: string;
  /** What the payments bring. */
  pre_money?: number | string;
  /** The payments themselves. */
  rec_money?: number | string;
  protect_ration?: number | string;
  /** Of this month. */
  core_alive_threshold_count_1?: number | string;
  core_alive_threshold_count_2?: number | string;
}
