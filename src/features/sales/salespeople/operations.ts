import type { MerchantListInfo } from '#/common-components/cards/StoreListCard';
import { operation } from '#/shell/sales/operation';
import type { EnterpriseRecord } from '../blocks/EnterpriseRow';
import type { Performance } from './achievementList';

/** What the figures can be narrowed down to. */
export interface MenuEntry {
  name: string;
  value: number;
  is_default?: number;
}

export const salespeopleOperations = {
  getNewBdPerformance: operation<Performance>(),
  /** The periods that figures can be asked for. */
  getCityDate: operation<MenuEntry[]>(),
  /** The kinds of merchants that figures can be asked for. */
  getVipMenun: operation<MenuEntry[]>(),
  getCorpDetail: operation<EnterpriseRecord>({ loading: false }),
  getCompanyList: operation<{ total?: number; companies?: MerchantRecord[] }>({ loading: false }),
};

export interface MerchantRecord extends MerchantListInfo {
  id?: number;
  position_id?: number;
}
