import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import type { PageMoves } from '#/shell/sales/withGoPage';
import { salespeopleOperations } from './operations';

const { assignCompany, batchAssignNeed } = callsOf(salespeopleOperations);

const ALL_NEEDS = [1, 2, 3, 4, 5, 6, 7];

interface Assignment {
  companyIds: readonly Id[];
  /** Hands over only what the merchants need, not the merchants themselves. */
  isNeed: boolean;
}

/** Lets a manager hand merchants of nobody to a salesperson whom he chooses. Tells whether he did. */
export async function assignMerchants(askPage: PageMoves['askPage'], { companyIds, isNeed }: Assignment) {
  const bd_info = await askPage('SaleList', { company_ids: companyIds, isNeed });
  if (!bd_info) return false;
  if (isNeed) {
    const company_need_info = companyIds.map(company_id => ({ company_id, need_ids: ALL_NEEDS }));
    await batchAssignNeed({ company_need_info, position_id: bd_info.position_id });
  } else {
    await assignCompany({ company_ids: companyIds, bd_id: '', bd_info });
  }
  nativeBridge.showToast('分配成功', 'success');
  return true;
}
