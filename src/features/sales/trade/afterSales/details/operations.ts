import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { CaseKeys } from '../shared/records';
import type { GoodsCompensation, OrderCompensation, ReturnInfo } from './records';

export const caseDetailOperations = {
  getReturnInfo: operation<ReturnInfo, CaseKeys>(),
  /** The kind of the case tells which form its rows have. */
  getCompensateInfo: operation<
    { rows?: (GoodsCompensation & OrderCompensation)[] },
    CaseKeys & { after_sale_type?: Id }
  >(),
};
