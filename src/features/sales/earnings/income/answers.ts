import { listOf } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { incomeOperations } from './operations';
import type { CategoryCell, Notice } from './records';

const { getProfitEnum, getProfitNotice, getProfitCompanyAnalysisDetail } = callsOf(incomeOperations);

/** The months that a list has records of, the one to show first at the front. */
export async function loadMonths(query_type: string) {
  return listOf<string>(await getProfitEnum({ query_type }));
}

/** The menus that narrow a list of merchants down. */
export async function loadMenus(query_type: string) {
  const menus = await getProfitEnum({ query_type });
  return Array.isArray(menus) ? {} : menus;
}

export async function loadNotices() {
  return listOf<Notice>(await getProfitNotice());
}

export async function loadNotice(notice_id: Id) {
  const notice = await getProfitNotice({ notice_id });
  return Array.isArray(notice) ? {} : notice;
}

/** What a merchant buys of each category, row by row. */
export async function loadCategories(company_id?: Id) {
  return listOf<CategoryCell[]>(await getProfitCompanyAnalysisDetail({ company_id }));
}
