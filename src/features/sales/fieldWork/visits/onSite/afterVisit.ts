import type { MerchantStore } from '#/features/sales/merchants/merchantDetail/shared/MerchantStore';
import type { Id, PageNavigation } from '#/platform/navigation';
import { isYes } from '#/platform/numbers';
import { loading } from '#/shell/common/loading';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import type { AnyPage } from '#/shell/sales/PageBase';
import { confirm } from '#/ui/common/popups/confirm';
import type { MerchantTasks } from '../../tasks/shared/MerchantTasks';
import { askAfterVisit } from './questions';
import { trySending } from './trySending';

/** Closes the ticked tasks; tells whether there were some. */
async function completeTasks(tasks: MerchantTasks, visit_id: Id | undefined) {
  const words = {
    failed: '拜访已提交，但任务还未完成',
    unclear: '拜访已提交，任务可能已完成',
    yes: '重新提交任务',
    no: '以后再说',
  };
  const areDone = await trySending(async isAgain => {
    // They may be done, and only the answer was lost.
    if (isAgain) await loading.during(tasks.fetchTaskList());
    return (await tasks.completeTicked({ visit_id, visit_type: 1 })) || isAgain;
  }, words);
  return areDone ?? false;
}

interface StoredVisit {
  id?: Id;
  is_disclose?: Id;
}

interface Followed {
  merchant: MerchantStore;
  /** Those with the merchant; there are none with one who is nobody's. */
  tasks?: MerchantTasks;
  report: AnyPage['clickVirtual'];
  page: Pick<PageNavigation, 'isFocused'>;
}

/** Does what follows a stored visit. Tells whether the salesperson wants to tip off about the merchant. */
export async function afterVisit(
  { id, is_disclose }: StoredVisit,
  { merchant, tasks, report, page }: Followed,
) {
  merchant.visitList.reload();
  const hasDoneTasks = tasks ? await completeTasks(tasks, id) : false;
  if (!tasks || hasDoneTasks)
    await nativeBridge.showToast(hasDoneTasks ? '任务完成成功' : '提交成功', 'success');
  // On another page nothing would say whom the questions are about.
  if (!page.isFocused()) return false;
  if (await askAfterVisit(merchant.companyId, report)) await nativeBridge.showToast('提交成功', 'success');
  if (!tasks || hasDoneTasks || !isYes(is_disclose)) return false;
  return confirm('提交成功', { title: '', yes: '我要爆料' });
}
