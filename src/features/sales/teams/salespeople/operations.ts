import { operation } from '#/shell/sales/operation';
import type { EnterpriseRecord } from '../../blocks/EnterpriseRow';
import type { Performance } from './achievementList';

export const salespeopleOperations = {
  getNewBdPerformance: operation<Performance>(),
  getCorpDetail: operation<EnterpriseRecord>({ loading: false, asSalesperson: true }),
};
