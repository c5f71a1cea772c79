/*
 * Hands a public merchant to a salesperson who is picked on another page. The manager's right and
 * the confirmation are checked first; then the list opens with a callback, and only a choice made
 * there sends a request, shows the toast and reloads the merchant page. The returned promise
 * therefore doesn't tell whether anything was assigned.
 */
import { confirm } from '#/common-components/popups';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { sessionInfo } from '#/shell/sales/session';
import type { MerchantPage } from './MerchantPage';
import { type AssignedSalesperson, pageActionOperations } from './operations';

const { assignCompany, batchAssignNeed } = callsOf(pageActionOperations);

const ALL_NEEDS = [1, 2, 3, 4, 5, 6, 7];

/** Lets a manager hand a merchant of nobody to a salesperson, or only what the merchant needs. */
export async function assignToSalesperson({ merchant, open, load }: MerchantPage, isNeed = false) {
  const { companyId, isPublic } = merchant;
  if (Number(sessionInfo.app.manageModel.tools?.public_assign) !== 1 || !isPublic) return;
  if (!(await confirm('确定分配此门店？'))) return;

  const assign = async (bd_info: AssignedSalesperson) => {
    if (isNeed) {
      // The needs are handed over all together; single ones can't be picked here.
      const company_need_info = [{ company_id: companyId, need_ids: ALL_NEEDS }];
      await batchAssignNeed({ company_need_info, position_id: bd_info.position_id });
    } else {
      await assignCompany({ company_ids: [companyId], bd_id: '', bd_info });
    }
    nativeBridge.showToast('分配成功', 'success');
    load();
  };
  open('SaleList', {
    company_ids: [companyId],
    isNeed,
    // Nobody awaits the assignment started here, so its failure has to be reported on the spot.
    jumpType: (salesperson?: AssignedSalesperson) => {
      if (salesperson) assign(salesperson).catch(reportFault);
      else nativeBridge.alert({ msg: '请选择要分配的销售' });
    },
  });
}
