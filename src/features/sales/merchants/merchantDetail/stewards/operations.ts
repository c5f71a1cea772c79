import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { BoundMerchant, StewardInfo, StewardListItem } from './records';

/** Drivers who look after merchants. */
export const stewardOperations = {
  getDriverInfo: operation<StewardInfo, { driver_num: Id; company_id: Id }>(),
  /** Those that the service advises for a merchant. */
  getDriverList: operation<StewardListItem[], { company_id: Id }>(),
  getSearchDriverList: operation<
    StewardListItem[],
    { company_id: Id; content: string; page: number; length: number }
  >({ loading: false }),
  getDriverCompanyList: operation<{ company_list?: BoundMerchant[] }, { driver_num: Id }>(),
  bindCompanyDriver: operation<unknown, { op_type: 1 | 2; company_id: Id; driver_num: Id }>({
    // Who was bound can be let go.
    once: ['company_id', 'driver_num', 'op_type'],
  }),
};
