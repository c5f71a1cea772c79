import type { Id } from '#/platform/navigation';
import type { Figure, Flag } from '#/platform/numbers';

/** A day, a week, a person or a team that counts for a target. */
export interface TargetSlot {
  real_value?: Figure;
  desc?: string;
  /** Whether it has begun; of people and teams, whether they are reached. */
  is_show?: Flag | boolean;
}

export interface TargetFigure {
  target_value?: Figure;
  real_value?: Figure;
  visit_value_list?: TargetSlot[];
  /** Counts where the list above is absent. */
  week_list?: TargetSlot[];
}

/** How many of his people or teams a manager has come along with. */
export interface Coverage extends TargetFigure {
  /** 1 for people, 2 for teams. */
  acc_type?: Id;
  acc_list?: TargetSlot[];
}

/** Where a salesperson or a manager stands. A group is absent where it doesn't apply to him. */
export interface AssessmentSummary {
  /** The address of the rules. */
  document_url?: string;
  /** 1 while he is protected as a newcomer. */
  is_protect?: Flag;
  deduction_money?: Figure;
  /** Says the same, and stands alone when it was asked for with the `action` "entrance". */
  deduction_desc?: string;
  base_visit?: { valid_visit?: TargetFigure; value_visit?: TargetFigure };
  new_reborn_visit?: { new_reborn?: TargetFigure; new_reborn_remain?: TargetFigure };
  pool_visit?: TargetFigure;
  driver_visit?: { days_visit?: TargetFigure; client_visit?: TargetFigure; cover_visit?: TargetFigure };
  valid_acc?: { days?: TargetFigure; nums?: TargetFigure };
  value_acc?: TargetFigure;
  acc_cover?: Coverage;
}

/** A week or a month that has a target of its own. */
export interface TargetPeriod {
  peroid_date?: string;
  real_value?: Figure;
  target_value?: Figure;
  inner_list?: TargetSlot[];
  acc_type?: Id;
}

/** How a period of this month has ended: 1 it still runs, 2 reached, anything else missed. */
export interface PeriodResult {
  reach_status?: Id;
  peroid_date?: string;
  reach_desc?: string;
}

export interface TargetDetail {
  outer_list?: TargetPeriod[];
  record_list?: PeriodResult[];
  /** Value visits that can still be exchanged. */
  surplus_num?: Figure;
}

/** A day of the week for which value visits can be exchanged. */
export interface ExchangeDay {
  /** As "YYYY-MM-DD". */
  date?: string;
  /** Whether it can be chosen. */
  is_show?: Flag | boolean;
  /** How many more can be exchanged for it, and how many have been. */
  allow_change?: Flag;
  changed_num?: Figure;
}

export interface ExchangeWeek {
  peroid_date?: string;
  surplus_num?: Figure;
  /** From Sunday on. */
  calender_list?: ExchangeDay[];
}

/** This month's value visits, and for which days they were exchanged. */
export interface Exchanges {
  surplus_num?: Figure;
  value_visit_num?: Figure;
  change_num?: Figure;
  record_list?: { desc?: string; date?: string; num?: Figure }[];
}

export interface DeductionCategory {
  label: string;
  action?: string;
}

export interface Deduction {
  tital?: string;
  date?: string;
  num?: Figure;
  /** 0 where there is nothing more to tell. */
  deduction_type?: Id;
  quota_type?: Id;
}

export interface Deductions {
  total?: Figure;
  /** Their sum. */
  deduction_num?: Figure;
  list?: Deduction[];
}

/** A figure that led to a deduction. */
export interface DeductionCause {
  desc?: string;
  date?: string;
  num?: Figure;
  target_value?: Figure;
  real_value?: Figure;
}
