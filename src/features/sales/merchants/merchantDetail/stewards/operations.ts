import { operation } from '#/shell/sales/operation';
import type { BoundMerchant, StewardInfo, StewardListItem } from './records';

/** Drivers who look after merchants. */
export const stewardOperations = {
  getDriverInfo: operation<StewardInfo>(),
  /** Those that the service advises for a merchant. */
  getDriverList: operation<StewardListItem[]>(),
  getSearchDriverList: operation<StewardListItem[]>({ loading: false }),
  getDriverCompanyList: operation<{ company_list?: BoundMerchant[] }>(),
  bindCompanyDriver: operation<unknown, { op_type: 1 | 2; company_id: string; driver_num: number | string }>({
    once: true,
  }),
};
