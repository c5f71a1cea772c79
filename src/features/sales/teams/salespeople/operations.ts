import { operation } from '#/shell/sales/operation';
import type { EnterpriseRecord } from '../../blocks/EnterpriseRow';
import type { MerchantRecord } from '../../blocks/operations';
import type { Performance } from './achievementList';

export const salespeopleOperations = {
  getNewBdPerformance: operation<Performance>(),
  /** The periods that figures can be asked for. */
  getCorpDetail: operation<EnterpriseRecord>({ loading: false, asSalesperson: true }),
  getCompanyList: operation<{ total?: number; companies?: MerchantRecord[] }>({
    loading: false,
    asSalesperson: true,
  }),
};
