import { callsOf } from '#/shell/sales/feature';
import { incomeOperations } from './operations';

const { getProfitEnum } = callsOf(incomeOperations);

/** The menus that narrow a list of merchants down. */
export async function loadMenus(query_type: string) {
  const menus = await getProfitEnum({ query_type });
  return Array.isArray(menus) ? {} : menus;
}
