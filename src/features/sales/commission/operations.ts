/*
 * Names the service calls about commission, goods categories and documents, and gives the type of
 * the answer where one is read.
 */
import { operation } from '#/shell/sales/operation';
import type { Commission, GoodsCategory, NewCategories } from './records';

export const commissionOperations = {
  getBdVisualizationDetail: operation<Commission>(),
  /** The notice that rolls by. */
  getRollingText: operation<string>(),
  getDocumentUrl: operation<string>(),
  setDoucmentStatus: operation(),
  getCategoryEnum: operation<GoodsCategory[]>(),
  getOpenComDetail: operation<NewCategories[]>({ loading: false }),
};
