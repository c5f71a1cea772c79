import { isEmpty } from '#/platform/functions';
import { callsOf } from '#/shell/sales/feature';
import { signInOperations } from '../operations';
import { isRead } from '../records';

const { getClauseInfo } = callsOf(signInOperations);

/** Whether the user has yet to accept the integrity pledge of his position. */
export async function isPledgeDue() {
  const pledge = await getClauseInfo({}, { showLoading: false });
  return !isEmpty(pledge) && !isRead(pledge);
}
