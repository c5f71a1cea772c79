import type { Id } from '#/platform/navigation';

export interface PunishLevel {
  punish_level: Id;
  punish_level_name?: string;
}

export interface Violation {
  punish_level_name?: string;
  break_rule_type_name?: string;
  op_date?: string;
  punish_reason?: string;
}

/** How often a salesperson has been punished, by level. */
export interface PunishedSalesperson {
  position_id?: Id;
  user_name?: string;
  warning_num?: number;
  written_warning_num?: number;
  record_demerit_num?: number;
  delist_num?: number;
}

export interface Figure {
  name?: string;
  value?: Id;
}

/** The first day of a quarter, and the codes of the chosen levels. */
export interface RecordQuery {
  date_key: string;
  punish_level: readonly Id[];
}
