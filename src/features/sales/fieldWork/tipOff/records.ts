/** What a tip-off can be about, say or come from. */
export interface TipOffChoice {
  name?: string;
  /** Its code. */
  type: number | string;
  /** 1 when it has to be put into words. */
  is_input?: number | string;
  placeHolder?: string;
}

export interface TipOffChoices {
  object?: TipOffChoice[];
  content?: TipOffChoice[];
  source?: TipOffChoice[];
}
