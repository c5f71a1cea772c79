import type { PageParams } from '#/platform/navigation';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { type SalespersonRecord, salespeopleOperations } from './operations';

const { assignCompany, batchAssignNeed } = callsOf(salespeopleOperations);

const ALL_NEEDS = [1, 2, 3, 4, 5, 6, 7];

interface Assignment {
  companyIds: readonly (number | string | undefined)[];
  /** Hands over only what the merchants need, not the merchants themselves. */
  isNeed: boolean;
  /** Opens the page that asks for the salesperson. */
  open: (page: 'SaleList', params: PageParams) => void;
  onAssigned: () => void;
}

/** Lets a manager hand merchants of nobody to a salesperson whom he chooses. */
export function assignMerchants({ companyIds, isNeed, open, onAssigned }: Assignment) {
  const assign = async (bd_info: SalespersonRecord) => {
    if (isNeed) {
      const company_need_info = companyIds.map(company_id => ({ company_id, need_ids: ALL_NEEDS }));
      await batchAssignNeed({ company_need_info, position_id: bd_info.position_id });
    } else {
      await assignCompany({ company_ids: companyIds, bd_id: '', bd_info });
    }
    nativeBridge.showToast('分配成功', 'success');
    onAssigned();
  };
  open('SaleList', {
    company_ids: companyIds,
    isNeed,
    jumpType: (salesperson?: SalespersonRecord) => {
      if (salesperson) assign(salesperson).catch(reportFault);
      else nativeBridge.alert({ msg: '请选择要分配的销售' });
    },
  });
}
