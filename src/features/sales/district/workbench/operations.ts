import type { ServerLink } from '#/shell/sales/openPage';
import { operation } from '#/shell/sales/operation';

/** Something that waits for the manager, with the link that opens it. */
export interface Todo extends ServerLink {
  title?: string;
  desc?: string;
  /** In seconds. */
  time?: number | string;
}

const quiet = { loading: false };

/** The answers name the types of to-dos that were asked for. */
export const workbenchOperations = {
  getTodoCount: operation<Record<string, number | string>, { type: string[] }>({
    ...quiet,
    path: '/saleManager/Workspace/TodoCount',
  }),
  getTodoTaskList: operation<
    Record<string, Todo[]>,
    { curr_page: number; page_size: number; type: string[] }
  >({
    ...quiet,
    path: '/saleManager/Workspace/TodoList',
  }),
};
