export interface Tool {
  title?: string;
  imgUrl?: string;
  /** A web address, or a link to a page of the app. */
  clickUrl?: string;
  showRedDot?: boolean | number;
}

export interface ToolList {
  /** The tools show while it is 1. */
  tool_gray_control?: { is_on?: number | string };
  tool_org_configs?: { tool_box?: Tool[] };
}
