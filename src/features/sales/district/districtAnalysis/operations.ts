import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { OptionGroup } from '#/ui/sales/filterPanel/types';
import type { TemplateCard } from '../../blocks/home/TemplateCards';
import type { AskedPeriod } from '../districtHome/shared/period';
import type { OrganisationAnswer, ReceiversAnswer } from './orgTask/records';
import type { CardGroup } from './salesVolume/records';

interface Cards {
  card_list?: TemplateCard[];
}

/** Null stands for the manager's own organisation. */
interface OrganisationQuery {
  org_path: string | null;
  org_id: Id | null;
  activity_rule_id?: Id;
}

export const districtAnalysisOperations = {
  getBrannockMonitor: operation<Cards, AskedPeriod & { tool_item_en: 'brannock_monitor' }>({
    path: '/saleManager/Dashboard/CommonData',
  }),
  getSaleFilter: operation<OptionGroup[], void>({ path: '/saleManager/Dashboard/filterParams' }),
  getDashboardDetail: operation<{ card_list?: CardGroup[] }, AskedPeriod & Record<string, unknown>>({
    path: '/saleManager/Dashboard/detail',
  }),
  orgList: operation<OrganisationAnswer, OrganisationQuery>(),
  receiverList: operation<ReceiversAnswer, OrganisationQuery>(),
};
