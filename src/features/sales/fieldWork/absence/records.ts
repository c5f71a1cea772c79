/** Names by their codes, which are numbers: such keys always come in ascending order. */
type Names = Record<string, string>;

export interface ReportConfig {
  /** Kinds of absence. */
  reasons?: Names;
  check_statuses?: Names;
  /** What to mind when filing one. */
  tips?: string;
}

export interface Absence {
  title?: string;
  from_dt?: string;
  to_dt?: string;
  create_time?: string;
  status_text?: string;
  status_color?: string;
  detail_url?: string;
}
