import { operation } from '#/shell/sales/operation';
import type { OptionGroup } from '#/ui/sales/filterPanel/types';
import type { TemplateCard } from '../../blocks/home/TemplateCards';
import type { OrganisationAnswer, ReceiversAnswer } from './orgTask/records';
import type { CardGroup } from './salesVolume/records';

interface Cards {
  card_list?: TemplateCard[];
}

export const districtAnalysisOperations = {
  getBrannockMonitor: operation<Cards>({ path: '/saleManager/Dashboard/CommonData' }),
  getSaleFilter: operation<OptionGroup[]>({ path: '/saleManager/Dashboard/filterParams' }),
  getDashboardDetail: operation<{ card_list?: CardGroup[] }>({ path: '/saleManager/Dashboard/detail' }),
  orgList: operation<OrganisationAnswer>(),
  receiverList: operation<ReceiversAnswer>(),
};
