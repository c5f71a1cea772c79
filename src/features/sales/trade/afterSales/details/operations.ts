import { operation } from '#/shell/sales/operation';
import type { GoodsCompensation, OrderCompensation, ReturnInfo } from './records';

export const caseDetailOperations = {
  getReturnInfo: operation<ReturnInfo>(),
  /** The kind of the case tells which form its rows have. */
  getCompensateInfo: operation<{ rows?: (GoodsCompensation & OrderCompensation)[] }>(),
};
