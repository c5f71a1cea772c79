import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { EnterpriseRecord } from '../../blocks/EnterpriseRow';
import type { Performance } from './achievementList';

interface PerformanceQuery {
  bd_id?: Id;
  mock_position_id: Id;
  date_type?: number;
  /** The kind of merchants. */
  pool_type?: number;
}

export const salespeopleOperations = {
  getNewBdPerformance: operation<Performance, PerformanceQuery>(),
  getCorpDetail: operation<EnterpriseRecord, { corp_id?: Id }>({ loading: false, asSalesperson: true }),
};
