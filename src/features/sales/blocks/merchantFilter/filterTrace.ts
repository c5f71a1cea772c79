import { sessionInfo } from '#/shell/sales/session';
import { asOnPage, click } from '#/telemetry/sales/tracerEvents';
import type { ChosenOptions, OptionGroup } from '#/ui/sales/filterPanel/types';
import type { MerchantFilter } from './MerchantFilter';
import { chosenNames, type MenuKey } from './menus';

/** The click ids of the groups; a group without one isn't reported. */
const FILTER_TRACE_IDS: Partial<Record<MenuKey, Record<string, number>>> = {
  base_filter: {
    nes_status: 9002,
    category_amount: 9003,
    drop_un_visit_days: 9004,
    un_visit_status: 9005,
    conversion: 9006,
    need: 9271,
    company_need_drop: 9294,
    company_need_drop_reason: 9295,
    company_need_un_order_days: 9298,
    company_need_today_order_amount: 9297,
  },
  common_use_filter: {
    pool_type: 9009,
    will_drop_out_reason: 9029,
    will_drop_out_date: 9010,
    is_fast_quaylo: 9014,
    certify_status: 9011,
    comp_status: 9012,
    company_main_type: 9013,
    is_erp: 9015,
    white_bar_status: 9016,
    tag_code: 9017,
    manage_place: 9018,
    company_driver: 9019,
    tag_manage: 9020,
    brannock_info: 9021,
    class_status: 9022,
    CATCH_THE_FOX: 9023,
    sale_egg: 9024,
    drop_un_visit_days: 9004,
    un_visit_status: 9005,
    company_need_un_visit_status: 9273,
  },
  task_filter: { task_priority_visit: 9007, task_status: 9008 },
};
const TASKS = 9025;
const SORT = 9026;
const CONFIRM = 9000;
const RESET = 9001;

interface Trace {
  params: Record<string, unknown>;
  spm?: number;
}

function groupTraces(
  main: MenuKey,
  groups: readonly OptionGroup[] = [],
  chosen: ChosenOptions = {},
): Trace[] {
  return Object.keys(chosen).flatMap(sub => {
    const names = chosenNames(groups, { [sub]: chosen[sub] });
    const spm = FILTER_TRACE_IDS[main]?.[sub];
    return names.length ? [{ params: { button_name: names.join(',') }, spm }] : [];
  });
}

/** What the salesperson has chosen, as it is reported. */
export function filters(filter: MerchantFilter): Trace[] {
  const { filterMenu, activeSelect, activeMainTypes } = filter;
  if (!filterMenu) return [];
  const { droped, rows } = activeMainTypes;
  const tasks = filter.chosenTaskTypes.map(({ name, value }) => {
    const ids = droped[String(value)] ?? [];
    const names = rows.filter(({ object_id }) => ids.includes(object_id)).map(({ task_name }) => task_name);
    return { params: { task_type: name, task_detail: names.join(',') || '不限' }, spm: TASKS };
  });
  const [main = -1, direction = 0] = activeSelect.sort;
  const field = filterMenu.sort?.field?.[main];
  const sorting = { sort_name: field?.sort_name, sort_value: field?.menu?.[direction]?.name };
  return [
    ...activeSelect.base_filter.flatMap((chosen, index) =>
      groupTraces('base_filter', filterMenu.base_filter?.data?.[index], chosen),
    ),
    ...groupTraces('task_filter', filterMenu.task_filter?.data, activeSelect.task_filter),
    ...tasks,
    ...groupTraces('common_use_filter', filterMenu.common_use_filter?.data, activeSelect.common_use_filter),
    ...(field ? [{ params: sorting, spm: SORT }] : []),
  ];
}

const userRole = () => ({ crm_role: sessionInfo.app.role_name });

/** Reports that the choice in an open menu was taken back. */
export const reset = () => asOnPage('ListMode', () => click(RESET, userRole()));

/**
 * Reports confirmed filters as clicks on the merchant list, whatever page they were made on; the list is the private pool
 * (1) or another one.
 */
export function filterTracer(filter: MerchantFilter, pool?: number) {
  const role = userRole();
  const about = { comp_type: pool === 1 ? 1 : 3, is_company_need: sessionInfo.app.isCompanyNeed ? 1 : 0 };
  asOnPage('ListMode', () => {
    for (const { spm, params } of filters(filter)) if (spm) click(spm, { ...params, ...role, ...about });
    click(CONFIRM, role);
  });
}
