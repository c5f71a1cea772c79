import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import { leaderboardOperations } from '#/features/sales/competitions/leaderboard/operations';
import { taskOperations } from '#/features/sales/fieldWork/tasks/operations';
import { visitOperations } from '#/features/sales/fieldWork/visits/operations';
import { merchantPoolsOperations } from '#/features/sales/merchants/merchantPools/operations';
import { homeOperations } from '#/features/sales/start/home/operations';
import { homeCardOperations } from '#/features/sales/start/home/shared/operations';
import { mineOperations } from '#/features/sales/start/mine/operations';
import { auditOperations } from '#/features/sales/teams/audits/operations';
import { salesFiguresOperations } from '#/features/sales/teams/salesFigures/operations';
import { caseOperations } from '#/features/sales/trade/afterSales/shared/operations';
import { deliveryOperations } from '#/features/sales/trade/orders/deliveries/operations';
import { periodOf } from '#dev/samples/dates';
import { salespeople } from '#dev/samples/salespeople';
import { salesSamples } from '../salesService';
import type { Tables } from '../sampleAnswers';
import { askAs, type Tile, tilesIn } from '../tiles';

const tables: Tables = import.meta.glob('../../../src/{features,shell}/sales/**/operations.ts', {
  eager: true,
});

const [salesperson] = salespeople;
const ask = askAs(tables, salesSamples, salesperson, {
  roleCode: 112,
  positionId: salesperson.positions[0].position_id,
  sales_id: salesperson.sales_id,
});
const all = { offset: 0, limit: 1000, page: 1, pageSize: 1000 };

/** The days that a tile is about, of which some pages show one at a time. */
type Days = readonly string[];
const today: Days = [dayjs().format('YYYY-MM-DD')];
const daysOf = (dateType: number): Days => {
  const [from, to] = periodOf(dateType);
  const count = to.diff(from, 'day') + 1;
  return Array.from({ length: count }, (_, index) => from.add(index, 'day').format('YYYY-MM-DD'));
};

const sum = (numbers: readonly unknown[]) =>
  numbers.reduce<number>((total, number) => total + Number(number), 0);

/** How much each page lists, with the parameters that a tile opens it with. */
const listed: Record<string, (params: Tile['params'], days: Days) => Promise<number | undefined>> = {
  ViewStoreLost: async () =>
    (await ask(merchantPoolsOperations, 'getLostCompanyList', { ...all, block_ids: {} })).total,
  async StoreHistory({ data_type }, days) {
    const lists = await Promise.all(
      days.map(day =>
        ask(merchantPoolsOperations, 'getStoreHistory', {
          ...all,
          data_type,
          start_date: day,
          end_date: day,
        }),
      ),
    );
    return new Set(lists.flatMap(({ list = [] }) => list.map(({ company_id }) => company_id))).size;
  },
  async VisitHistory(_, days) {
    const lists = await Promise.all(
      days.map(day => ask(visitOperations, 'getSaleRecordList', { ...all, start_date: day, end_date: day })),
    );
    return sum(lists.map(({ count }) => count?.dates));
  },
  async SaleVisitList({ saleId, positionId, periodKey }) {
    const person = { mock_bd_id: saleId, mock_position_id: positionId };
    const { count } = await ask(visitOperations, 'getSaleRecordList', {
      ...all,
      ...person,
      data_type: periodKey,
    });
    return Number(count?.dates);
  },
  ViewTodayVisit: async () => (await ask(visitOperations, 'getTodayVisitMap')).today_plan_visit_total,
  ViewTomorrowVisit: async () =>
    (await ask(visitOperations, 'getVisitPlanList', { ...all, visit_plan_type: 2 })).total,
  TaskCenterListPage: async () => (await ask(taskOperations, 'taskCenter')).unfinished,
  VipTask: async () => (await ask(taskOperations, 'taskFetch', { status: 0 })).row?.length,
  async ViewSkuList({ companyId, objectType, list_type }) {
    const query = { company_id: companyId, object_type: objectType, list_type, status: 0 };
    return (await ask(taskOperations, 'allTaskList', query)).sku_task?.list?.length;
  },
  ViewDeliverList: async () =>
    Number((await ask(deliveryOperations, 'getTmsList', { filter: {} })).total_unique_count),
  async ViewServiceList() {
    const [{ businessType }] = await ask(caseOperations, 'getAfsMenu');
    return (await ask(caseOperations, 'getAfsList', { ...all, businessType })).list?.length;
  },
  MyCheck: async () => sum((await ask(auditOperations, 'checkTabList')).map(({ data_count }) => data_count)),
  async ViewCompass(_, days) {
    const { list = [] } = await ask(salesFiguresOperations, 'getAmountTrend', { is_week: 0 });
    const shown = days.map(day => dayjs(day).format('M/D'));
    const amounts = list.filter(({ display_date }) => shown.includes(display_date));
    return Number(sum(amounts.map(({ amount }) => amount)).toFixed(2));
  },
};

async function compare(answer: unknown, days = today) {
  const tiles = tilesIn(answer);
  expect(tiles).not.toEqual([]);
  for (const { title, route, params, value } of tiles)
    expect([title, route, await listed[route]?.(params, days)]).toEqual([title, route, value]);
}

test("what a salesperson's home pages say of a page is what the page lists", async () => {
  await compare(await ask(homeOperations, 'homePageHomeIndex'));
  await compare(await ask(homeCardOperations, 'coreDashBoard'));

  const { self } = await ask(leaderboardOperations, 'rankingList', { ranking_id: 1, time_dim: 1 });
  expect(await ask(homeCardOperations, 'tmsAndRanking')).toMatchObject({
    index_tms_multi: { data: { peisong_shanghu: { value: await listed.ViewDeliverList({}, today) } } },
    index_ranking: { data: { paiming: { format: String(self?.rank_no) } } },
  });
});

test.each([0, 1, 2])('what "Mine" says of the period %i is what the days list', async date_type => {
  await compare(await ask(mineOperations, 'getPersonCenterQuotaData', { date_type }), daysOf(date_type));
});
