import { operation } from '#/shell/sales/operation';
import type { TemplateCard } from '../../blocks/home/TemplateCards';
import type { AskedPeriod } from './shared/period';

interface Cards {
  card_list?: TemplateCard[];
}

export const districtHomeOperations = {
  getDashboard: operation<Cards, AskedPeriod>({ path: '/saleManager/Dashboard/index' }),
  /** The figures of a day, from which the manager goes on to the next one before they are there. */
  getCoreData: operation<Cards, AskedPeriod>({
    path: '/saleManager/Dashboard/indexCoreData',
    loading: false,
  }),
};
