import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';

export interface SalespersonFigure {
  name: string;
  value?: number | string;
  key?: string;
}

export interface SalespersonRecord {
  bd_id?: Id;
  bd_name?: string;
  position_id?: Id;
  role_code?: Id;
  role_name?: string;
  org_name?: string;
  list?: SalespersonFigure[];
}

/** The page is told in both ways that the service knows. */
interface SalespeopleSearch {
  keywords: string;
  /** Those who could look after these merchants. */
  company_ids?: readonly Id[];
  limit: number;
  offset: number;
  page: number;
  page_size: number;
}

export const salespeopleOperations = {
  searchSaler: operation<SalespersonRecord[], SalespeopleSearch>(),
  /** In cities that look after needs. */
  getNeedBdList: operation<SalespersonRecord[], SalespeopleSearch>(),
  assignCompany: operation<unknown, { company_ids: readonly Id[]; bd_id: ''; bd_info: SalespersonRecord }>({
    once: ['company_ids'],
  }),
  /** Hands over what merchants need by category, not the merchants themselves. */
  batchAssignNeed: operation<
    unknown,
    {
      company_need_info: { company_id: Id; need_ids: readonly number[] }[];
      position_id?: Id;
    }
  >({ once: ['company_id'] }),
};
