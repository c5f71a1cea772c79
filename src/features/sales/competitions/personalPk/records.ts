import type { Id } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';

/** A sales battle between two salespeople. */
export interface PkRecord {
  id: Id;
  rule_name?: string;
  promoter_name?: string;
  promoter_org_path_name?: string;
  receiver_name?: string;
  receiver_org_path_name?: string;
  /** When a running one ends, in seconds since 1970. */
  settle_time?: Figure;
  /** How a settled one ended for the user: 1 won, 2 lost, 3 drawn. */
  result?: Figure;
}

/** How the battles of a month ended. */
export interface PkCounts {
  total?: Figure;
  win?: Figure;
  lose?: Figure;
  draw?: Figure;
}

/** Experience that was won or lost. */
export interface Experience {
  name?: string;
  exp?: Figure;
  c_t?: string;
}

/** One side of a battle, with the two figures that decide it. */
export interface PkSide {
  name?: string;
  org_path_name?: string;
  role_name?: string;
  gmv?: Figure;
  coefficient?: Figure;
}

export interface PkDetail {
  pk_rule_name?: string;
  settle_time?: Figure;
  /** What the two figures are called. */
  quota_description?: { gmv?: string; coefficient?: string };
  promoter?: PkSide;
  receiver?: PkSide;
}

export interface PkGrowth {
  user_exp?: Figure;
  /** How many battles run. */
  current_pk_amount?: Figure;
}
