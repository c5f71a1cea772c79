/** Records that the driver services share. Whatever is missing draws nothing. */

// biome-ignore lint/suspicious/noExplicitAny: each kind of action has a content of its own
type ActionContent = any;

/** What a press on a record does, for `jumpTo`. Services spell the fields in one of two ways. */
export interface ServerActionFields {
  actionType?: string;
  actionContent?: ActionContent;
  action_type?: string;
  action_content?: ActionContent;
}

/** Whether a press opens a page, in the app or in the browser. */
export const isLink = ({ actionType, action_type }: ServerActionFields) =>
  /^(page|web)$/i.test(actionType ?? action_type ?? '');

export interface ServerButton extends ServerActionFields {
  name: string;
  buttonType?: string;
  buttonDisable?: boolean;
}

/** A bar or grid of buttons, with settings of the grid beside them. */
export interface ServerButtonGrid<Button extends { name: string } = ServerButton> {
  data?: Button[];
  showType?: string;
  verticalSpace?: number;
  horizontalSpace?: number;
}

export interface ServerQuota extends ServerActionFields {
  name?: string;
  current?: string | number;
  total?: string | number;
  unit?: string;
  currentColor?: string;
  totalColor?: string;
  current_color?: string;
  total_color?: string;
}

export interface LabelRecord {
  name: string;
  colorType?: number | string;
}

export interface NoticeRecord extends ServerActionFields {
  name: string;
}
