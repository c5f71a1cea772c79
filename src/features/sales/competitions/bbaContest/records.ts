import type { Id } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';

/** What salespeople are ranked by. */
export interface BBAColumn {
  type: Id;
  name?: string;
}

export interface BBAMonth {
  /** Where figures of the month are asked for, this is their `scene_id`. */
  key: Id;
  type?: Id;
  name?: string;
}

export interface BBARankEntry {
  rank?: Figure;
  name?: string;
  org_info?: string;
  uid?: Id;
  value?: Figure;
  /** Only where medals are counted. */
  medal_nums?: Figure;
  car?: Figure;
  /** Only of the user himself. */
  desc?: string;
}

export interface BBARanking {
  explain?: string;
  top3?: { first?: BBARankEntry; second?: BBARankEntry; third?: BBARankEntry };
  table_title?: { rank_title?: string; name_title?: string; value_title?: string; car_title?: string };
  table_info?: BBARankEntry[];
  empty_data_desc?: string;
  self_info?: BBARankEntry;
}

/** Explains a figure with a table. */
export interface RuleWindow {
  title?: string;
  desc?: string;
  table_title?: string[];
  table_info?: string[][];
}

export interface CarCellInfo {
  name?: string;
  value?: Figure;
  window?: RuleWindow;
}

export interface CarGroup {
  name?: string;
  value?: Figure;
  info?: CarCellInfo[];
}

export interface CarQuotaInfo {
  explain?: string;
  car?: { value?: Figure; name?: string; formula?: string };
  table_info?: CarGroup[];
}

export interface PollenScene {
  id: Id;
  name?: string;
}
