import type { Figure } from '#/platform/numbers';

/** What a month has brought a salesperson. */
export interface MonthPoints {
  score_nums?: Figure;
  /** Without a rank there is nothing to show yet. */
  rank?: Figure;
  score_base?: Figure;
  /** From his commission. */
  salary_score?: Figure;
  /** The days that he was at work, and what they have brought. */
  absent_nums?: Figure;
  absent_score?: Figure;
  reward_score?: Figure;
  reduce_score?: Figure;
}

/** A salary level, reached with that many points. */
export interface LevelStep {
  score?: Figure;
  name?: string;
}

export interface SalaryLevel {
  /** Such as "P2-1". */
  level?: string;
  rank?: string;
  /** The points that belong to the level. */
  range?: string;
  /** The points of the last month and of this one. */
  lastscore?: Figure;
  thisscore?: Figure;
  /** In rising order. */
  progress?: LevelStep[];
  /** Whether he has a permanent contract, in words, and what that means. */
  is_regulars?: string;
  regulars_desc?: string;
  /** The parts of one sentence. */
  explain?: Partial<Record<'head' | 'score' | 'middle' | 'rank' | 'tail', string>>;
}

export interface PointsOverview {
  last_month?: MonthPoints;
  this_month?: MonthPoints;
  other?: SalaryLevel;
}

/** Points that were given or taken. */
export interface PointsBooking {
  score_details?: string;
  score_nums?: Figure;
  score_project_class?: string;
}

export interface PointsBookings {
  countscore?: Figure;
  list?: PointsBooking[];
}
