import type { ServerLink } from '#/shell/sales/openPage';

/** What a salesperson does before a protected merchant becomes his own. */
export interface DropProtectTodo extends ServerLink {
  drop_leaf_title?: string;
  is_finished?: boolean;
  finish_time?: string;
  /** "copy" hands over the sales code; anything else is done on another page. */
  click_action?: string;
  data?: { sale_code?: string };
}

export interface DropProtectClaim {
  /** He is the salesperson's own now. */
  is_private?: boolean;
  is_order?: boolean;
  drop_desc?: string;
  /** Shown once. */
  toast?: string;
  drop_leaf_contents?: DropProtectTodo[];
}
