/*
 * Works out the numbers that home pages show. One part asks the handlers of other pages how much
 * they list, so that a number on a card comes from the same answer as the page behind it. The
 * other part measures today's orders and this week's visits against a target. Both take the
 * request body and the person asking, and leave the layout to their callers.
 */
import dayjs from 'dayjs';
import type { TargetRecord } from '#/features/sales/blocks/home/TargetCards';
import { taskOperations } from '#/features/sales/fieldWork/tasks/operations';
import { visitOperations } from '#/features/sales/fieldWork/visits/operations';
import { merchantPoolsOperations } from '#/features/sales/merchants/merchantPools/operations';
import { auditOperations } from '#/features/sales/teams/audits/operations';
import { caseOperations } from '#/features/sales/trade/afterSales/shared/operations';
import { deliveryOperations } from '#/features/sales/trade/orders/deliveries/operations';
import type { RequestBody, SampleRun } from '#dev/gateway/sample';
import { monday, periods } from '#dev/samples/dates';
import { performanceOf } from '#dev/samples/performance';
import type { SampleSalesperson } from '#dev/samples/salespeople';
import { sellersFor } from '../../whose';

const RETURN = 2;

/** How much the pages list that a home page leads to. */
export async function listedFor({ ask }: SampleRun, body: RequestBody, person: SampleSalesperson) {
  // Paging set here overrides what the body carries. One row is enough where the answer brings its
  // own total.
  const request = { ...body, offset: 0, limit: 1, page: 1 };
  // Answers arrive in the order of the calls, so the names on the left must keep that order.
  // Returns are counted from the list itself, hence their pageSize of 1000.
  const [lost, centre, vip, plan, deliveries, returns, audits] = await Promise.all([
    ask(merchantPoolsOperations, 'getLostCompanyList', { ...request, block_ids: {} }, person),
    ask(taskOperations, 'taskCenter', request, person),
    ask(taskOperations, 'taskFetch', { ...request, status: 0 }, person),
    ask(visitOperations, 'getTodayVisitMap', request, person),
    ask(deliveryOperations, 'getTmsList', { ...request, filter: {} }, person),
    ask(caseOperations, 'getAfsList', { ...request, pageSize: 1000, businessType: RETURN }, person),
    ask(auditOperations, 'checkTabList', request, person),
  ]);
  // Strings throughout, because the cards print them as they are. Audits add up over the tabs:
  // counts of 2, 0 and 3 give '5', and no tabs give '0'.
  return {
    lost: String(lost.total),
    tasks: String(centre.unfinished),
    vipTasks: String(vip.row?.length),
    plannedToday: String(plan.today_plan_visit_total),
    plannedTomorrow: String(plan.tomorrow_plan_visit_total),
    deliveries: String(deliveries.total_unique_count),
    returns: String(returns.list?.length),
    audits: String(audits.reduce((sum, { data_count }) => sum + Number(data_count), 0)),
  };
}

const VISITS_A_WEEK = 30;

/**
 * 12 of 30 gives 40 percent, and 45 of 30 gives 150, as nothing caps it. A whole of 0 is divided
 * as 1, so someone without merchants gets 0 rather than NaN.
 */
const target = (current: number, whole: number) => ({
  target_value_format: String(whole),
  current_value_format: String(current),
  complete_percent: (100 * current) / (whole || 1),
});

/** What a salesperson shall reach, and how far he is. */
export function targetsOf(run: SampleRun, body: RequestBody, person: SampleSalesperson): TargetRecord[] {
  const sellers = sellersFor(body, person);
  // Orders are measured over today and visits over the week, so two reckonings are needed for the
  // same sellers.
  const { active, companies } = performanceOf(run, sellers, ...periods.today());
  const { onSite } = performanceOf(run, sellers, ...periods.week());
  const query = `saleId=${person.sales_id}&saleName=${person.sales_name}&positionId=${body.positionId}&periodKey=2`;
  // The order matters to callers: the card dashboard takes the visits as the second entry. Days
  // left are counted from the start of today, so the hour does not change them.
  return [
    {
      target_name: '日活',
      quota_name: '今日下单商户',
      ...target(active.length, companies.length),
      unit_name: '家',
      time_format: '截止今日24:00',
      tags: ['重点'],
      jump_type: 'Page',
      jump_content: 'V-IRE/StoreHistory?data_type=3',
    },
    {
      target_name: '拜访',
      quota_name: '本周到店拜访',
      ...target(onSite.length, VISITS_A_WEEK),
      unit_name: '次',
      time_format: `本周剩余${monday().add(7, 'day').diff(dayjs().startOf('day'), 'day')}天`,
      style: { color: '#3072F6' },
      jump_type: 'Page',
      jump_content: `V-IRE/SaleVisitList?${query}`,
    },
  ];
}
