import { salesClickIds } from '#/telemetry/sales/salesClickIds';

const clicks = salesClickIds.ViewSearchType;

/** What a merchant can be found by, beside his name. */
export const otherFields = [
  { name: '商户ID', key: 'search_company_id', click: clicks.id },
  { name: '商户地址', key: 'address', click: clicks.address },
  { name: '手机号', key: 'phone', click: clicks.phone },
] as const;
export type OtherField = (typeof otherFields)[number];

/** How a page that finds merchants is opened. */
export interface CompanySearch {
  keyword: string;
  /** What the keyword is looked for in; missing for the name. */
  field?: string;
  /** Finds only merchants that nobody looks after. */
  isPublicOnly?: boolean;
}
