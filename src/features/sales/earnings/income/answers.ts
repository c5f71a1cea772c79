import { callsOf } from '#/shell/sales/feature';
import { incomeOperations } from './operations';

const { getProfitEnum, getProfitNotice } = callsOf(incomeOperations);

/** The months that a list has records of, the one to show first at the front. */
export async function loadMonths(query_type: string) {
  const months = await getProfitEnum({ query_type });
  return Array.isArray(months) ? months : [];
}

/** The menus that narrow a list of merchants down. */
export async function loadMenus(query_type: string) {
  const menus = await getProfitEnum({ query_type });
  return Array.isArray(menus) ? {} : menus;
}

export async function loadNotices() {
  const notices = await getProfitNotice();
  return Array.isArray(notices) ? notices : [];
}

export async function loadNotice(notice_id: string | number) {
  const notice = await getProfitNotice({ notice_id });
  return Array.isArray(notice) ? {} : notice;
}
