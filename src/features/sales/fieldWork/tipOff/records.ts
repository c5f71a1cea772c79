import type { Id } from '#/platform/navigation';

/** What a tip-off can be about, say or come from. */
export interface TipOffChoice {
  name?: string;
  /** Its code. */
  type: number | string;
  /** 1 when it has to be put into words. */
  is_input?: number | string;
  placeHolder?: string;
}

/** A chosen choice as it is sent, with the words for it. */
export interface TipOffAnswer {
  key: TipOffChoice['type'];
  /** Empty while they are missing. */
  value?: string;
}

export interface TipOff {
  object: TipOffAnswer;
  content: TipOffAnswer[];
  source: TipOffAnswer[];
  company_id?: Id;
  company_name?: string;
  /** Ids of stored photos. */
  img_url?: string[];
  entry_page: string;
}

export interface TipOffChoices {
  object?: TipOffChoice[];
  content?: TipOffChoice[];
  source?: TipOffChoice[];
}
