/** What a merchant is restricted in, and the evidence that an appeal against it needs. */
export interface AppealConfig {
  /** The restrictions in force. */
  action_name?: string[];
  /** Each wants a video at least. */
  content_type_video?: { item_id: number | string }[];
  /** One description answers them all. */
  content_type_text?: { item_id: number | string; title?: string }[];
}

export interface RestrictionResult {
  action_name?: string;
  status?: number | string;
  status_name?: string;
  fail_msg_list?: string[];
}

export enum AppealStatus {
  closed = 11,
  failed = 12,
}

export interface AppealRecord {
  appeal_time?: string;
  operator?: string;
  result?: RestrictionResult[];
  content_type_text?: string[];
  /** Addresses of videos. */
  content_type_video?: string[];
}
