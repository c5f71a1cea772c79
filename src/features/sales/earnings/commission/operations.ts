import { operation } from '#/shell/sales/operation';
import type { GoodsCategory, NewCategories, ReferenceCommission } from './records';
import { commissionInfoOperations } from './shared/operations';

export const commissionOperations = {
  ...commissionInfoOperations,
  /** The notice that rolls by. */
  getRollingText: operation<string>(),
  getCommissionByBd: operation<ReferenceCommission[]>({ asSalesperson: true }),
  getDocumentUrl: operation<string>(),
  setDoucmentStatus: operation(),
  getCategoryEnum: operation<GoodsCategory[]>(),
  getOpenComDetail: operation<NewCategories[]>({ loading: false }),
};
