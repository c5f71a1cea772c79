import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { DemandGoods } from './records';

const section = { loading: false };

/** What a merchant may need. */
export const demandOperations = {
  /** Whether goods are recommended to the merchant, and what he was said to be. */
  getRecomendMenu: operation<
    { is_show?: number | string; main_types?: { name?: string }[] },
    { company_id: Id }
  >(section),
  getRecommondTop3Item: operation<DemandGoods[], { company_id: Id; top_category_name_en?: string }>(section),
};
