import { operation } from '#/shell/sales/operation';
import type { TemplateCard } from '../../blocks/home/TemplateCards';
import type { OrganisationAnswer, ReceiversAnswer } from './orgTask/records';

interface Cards {
  card_list?: TemplateCard[];
}

export const districtAnalysisOperations = {
  getBrannockMonitor: operation<Cards>({ path: '/saleManager/Dashboard/CommonData' }),
  orgList: operation<OrganisationAnswer>(),
  receiverList: operation<ReceiversAnswer>(),
};
