/*
 * Declares the calls of the commission pages: the first type is the answer, the second the
 * parameters, with void for none. Pages pass this table to callsOf and pick their functions by
 * key, so renaming a key changes the pages too.
 */
import type { PageParams } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { GoodsCategory, NewCategories, ReferenceCommission } from './records';
import { commissionInfoOperations } from './shared/operations';

export const commissionOperations = {
  ...commissionInfoOperations,
  /** The notice that rolls by. */
  getRollingText: operation<string, void>(),
  getCommissionByBd: operation<ReferenceCommission[], void>({ asSalesperson: true }),
  getDocumentUrl: operation<string, void>(),
  setDoucmentStatus: operation<unknown, { status: number }>(),
  getCategoryEnum: operation<GoodsCategory[], void>(),
  /** Takes back what the link that leads here says. */
  getOpenComDetail: operation<
    NewCategories[],
    PageParams & { class_type?: GoodsCategory['class_type']; page_num: number; page_size: number }
  >({ loading: false }),
};
