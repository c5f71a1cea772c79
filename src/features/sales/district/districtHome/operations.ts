import { operation } from '#/shell/sales/operation';
import type { TemplateCard } from '../../blocks/home/TemplateCards';

interface Cards {
  card_list?: TemplateCard[];
}

export const districtHomeOperations = {
  getDashboard: operation<Cards>({ path: '/saleManager/Dashboard/index' }),
  /** The figures of a day. */
  getCoreData: operation<Cards>({ path: '/saleManager/Dashboard/indexCoreData' }),
};
