import { operation } from '#/shell/sales/operation';
import type { TemplateCard } from '../blocks/home/TemplateCards';

interface Cards {
  card_list?: TemplateCard[];
}

export const districtAnalysisOperations = {
  getBrannockMonitor: operation<Cards>({ path: '/saleManager/Dashboard/CommonData' }),
};
