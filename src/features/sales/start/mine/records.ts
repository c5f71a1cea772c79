import { type Figure, type Flag, isYes } from '#/platform/numbers';

/** A part of the page that the service switches on with 1. */
interface Section {
  is_show?: Flag;
  title?: string;
  desc_info?: string;
}

export const isOn = (section?: Section) => isYes(section?.is_show);

export interface MineLayout {
  /** How the user is assessed. */
  process_manage?: Section;
  /** What he earns: by commission, or in the income centre. */
  salary_money_bd?: Section;
  income_visu?: Section;
  break_rule_punish?: Section;
  command_entry?: Section;
  expenses?: Section;
}

/** What the user can spend. */
export interface Funds {
  icon?: string;
  /** Leads to how he has spent it. */
  click_url?: string;
  expenses_quota?: { title?: string; value?: Figure }[];
}

export interface Violations {
  quota_list?: { name?: string; value?: Figure; color?: string }[];
  desc?: string;
}

/** The coupons that the user has sent: how many, and what they are worth. */
export interface CouponReview {
  /** What the current cycle is called. */
  cycle_type?: string;
  today_send_price?: number;
  today_send_number?: number;
  today_full_price?: number;
  tmonth_full_price?: number;
  tmonth_send_price?: number;
  tmonth_send_number?: number;
  tmonth_used_price?: number;
  tmonth_used_number?: number;
}

export interface MineFigure {
  quota_item_en_name?: string;
  quota_item_ch_name?: string;
  quota_itme_value?: Figure;
  click_url?: string;
}

export interface FigureGroup {
  group_en_name?: string;
  group_name?: string;
  icon?: string;
  more_name?: string;
  more_click_url?: string;
  quota_list?: MineFigure[];
}
