/*
 * Lets a manager pick a salesperson and assigns the task to that position. It returns true only
 * after taskDispatch has succeeded, so a caller can refresh on true and do nothing on false.
 */
import type { PageNavigation } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { popupPicker } from '#/ui/common/pickers/Picker';
import type { ExchangeItem } from '../shared/records';
import { exchangeOperations } from './operations';

const { distributableBdList, taskDispatch } = callsOf(exchangeOperations);

/** Has a manager give a complaint to one of the salespeople who may see to it. Tells whether he did. */
export async function handOver(
  { company_id, task_id }: ExchangeItem,
  page: Pick<PageNavigation, 'isFocused'>,
) {
  const salespeople = await distributableBdList({ company_id });
  // The list may arrive after the manager has left the page, where a picker would be out of place.
  if (!page.isFocused()) return false;
  if (salespeople.length === 0) {
    nativeBridge.showToast('暂无可分配的销售');
    return false;
  }
  const choice = await popupPicker({ title: '分配销售', data: [salespeople] });
  // The picker has a single column, so its first value is the choice; closing it without one ends
  // in false.
  const bd_position_id = choice?.[0][0];
  if (bd_position_id === undefined) return false;
  await taskDispatch({ task_id, bd_position_id });
  nativeBridge.showToast('分配成功', 'success');
  return true;
}
