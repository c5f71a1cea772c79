/** Figures come as numbers or as texts with a number, and are shown as they come. */
export type Figure = number | string;

/** A day, a week, a person or a team that counts for a target. */
export interface TargetSlot {
  real_value?: Figure;
  desc?: string;
  /** Whether it has begun; of people and teams, whether they are reached. */
  is_show?: Figure | boolean;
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
  acc_type?: Figure;
  acc_list?: TargetSlot[];
}

/** Where a salesperson or a manager stands. A group is absent where it doesn't apply to him. */
export interface AssessmentSummary {
  /** The address of the rules. */
  document_url?: string;
  /** 1 while he is protected as a newcomer. */
  is_protect?: Figure;
  deduction_money?: Figure;
  base_visit?: { valid_visit?: TargetFigure; value_visit?: TargetFigure };
  new_reborn_visit?: { new_reborn?: TargetFigure; new_reborn_remain?: TargetFigure };
  pool_visit?: TargetFigure;
  driver_visit?: { days_visit?: TargetFigure; client_visit?: TargetFigure; cover_visit?: TargetFigure };
  valid_acc?: { days?: TargetFigure; nums?: TargetFigure };
  value_acc?: TargetFigure;
  acc_cover?: Coverage;
}
