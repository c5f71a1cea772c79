import { callsOf } from '#/shell/sales/feature';
import { updateMessage } from '#/shell/sales/tabMessages';
import { workbenchOperations } from '../operations';

const { getTodoCount } = callsOf(workbenchOperations);

/** The types of to-dos. */
export const todoTabs = [{ name: '任务', type: 'task' }];

/** Counts what waits for a district manager, by type, and sets the number on his tab. */
export async function countTodos({ isSilent = false } = {}) {
  const types = todoTabs.map(({ type }) => type);
  const counts = await getTodoCount({ type: types }, { isSilent });
  const unread = types.map(type => Number(counts[type]) || 0);
  updateMessage({ msgCount: unread.reduce((sum, count) => sum + count, 0), screen: 'ViewWorkbench' });
  return unread;
}
