import type { Id } from '#/platform/navigation';
import type { Figure, Flag } from '#/platform/numbers';
import type { JumpAction } from '#/shell/sales/jumpTo';
import type { TagRecord } from '#/ui/common/tags/Tag';
import type { InnovationStoreData } from '#/ui/sales/cards/InnovationStore';
import type { StoreBaseInfo, StoreCardData } from '#/ui/sales/cards/Store/records';

export interface NamedFigure {
  name?: string;
  value?: Figure;
}

/** What one way to earn has brought so far. */
export interface IncomeShare {
  model_name?: string;
  model_income?: Figure;
  /** Where the figure leads, if anywhere. */
  model_jump?: JumpAction;
}

interface ModelFigure extends NamedFigure {
  tip?: string;
  /** 2: the service doesn't reckon it yet. */
  status?: Id;
}

/** How far a condition of an income is met. */
export interface ModelGoal {
  title?: string;
  tag?: string;
  desc?: string;
  value?: Figure;
  total?: Figure;
  /** As that of a figure. */
  status?: Id;
}

/** One way to earn, with all that its income is reckoned from. */
export interface IncomeModel {
  model_name?: string;
  model_income?: Figure;
  update_message?: string;
  /** The days that count. */
  cycle_date?: string;
  quota_list?: ModelFigure[];
  progress_list?: ModelGoal[];
}

export interface Earner {
  head_img?: string;
  user_name?: string;
  sale_code?: string;
  org_path_name?: string;
}

/** What a salesperson is expected to earn. */
export interface IncomeInfo {
  user_info?: Earner;
  income_total?: Figure;
  date_interval?: string;
  /** 1: earlier months can be looked at. */
  is_show_history?: Flag;
  update_time?: string;
  update_message?: string;
  model_list?: IncomeShare[];
  model_detail_list?: IncomeModel[];
  /** 1: he is to be asked whether he wants to read the rules. */
  document_status?: Id;
  document_desc?: string;
  document_url?: string;
}

export interface Notice {
  notice_id?: Id;
  notice_header?: string;
  notice_content?: string;
  notice_date?: string;
}

export interface IncomeRecord {
  income_name?: string;
  income_value?: Figure;
}

export interface Bonus {
  company_name?: string;
  date?: string;
  salary?: Figure;
}

/** Points that a merchant has brought. */
export interface PointRecord {
  title?: string;
  title_desc?: string;
  item_desc?: string;
  value?: Figure;
  date?: string;
}

export interface PointRecords {
  list?: PointRecord[];
  total_score?: Figure;
}

/** Merchants who can still bring points. */
export interface PointMerchants {
  list?: InnovationStoreData[];
  total_score?: Figure;
  salary_money?: Figure;
  message?: string;
}

/** Something to do for points. */
export interface PointTask {
  title?: string;
  desc?: string;
  /** What the button says. */
  task_detail?: string;
  click_action?: JumpAction;
}

export interface PointTaskGroup {
  need_info?: { title?: string; tags?: TagRecord[]; end_time?: string };
  list?: PointTask[];
}

export interface MerchantPoints {
  score_quotas?: NamedFigure[];
  abstract_quotas?: NamedFigure[];
  message?: string;
  items?: PointTaskGroup[];
}

/** A merchant whose card and figures lead to pages that the service names. */
export interface AnalysedMerchant extends StoreCardData {
  base_info?: StoreBaseInfo & JumpAction & { company_id?: Id };
  data_jump?: JumpAction;
}

/** A cell of the table of a merchant's categories: a text, or notes below each other. */
export interface CategoryCell {
  content?: Figure | { type?: string; content?: Figure }[];
}
