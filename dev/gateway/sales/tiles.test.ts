/*
 * Checks that a number shown in one place of the sample gateway agrees with what another place
 * lists. askIn ties a person and a position to a function that sends operations, listedFor knows
 * for each route how to count what its page lists, and `compare` holds the tiles of an answer
 * against those counts. The other tests set the answers of related operations side by side. Dates
 * are taken from the clock, so the expected numbers are asked for rather than written down.
 */
import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import { blockOperations } from '#/features/sales/blocks/operations';
import { communityOperations } from '#/features/sales/community/communities/operations';
import type { Community } from '#/features/sales/community/communities/shared/records';
import { leaderboardOperations } from '#/features/sales/competitions/leaderboard/operations';
import { districtAnalysisOperations } from '#/features/sales/district/districtAnalysis/operations';
import { districtHomeOperations } from '#/features/sales/district/districtHome/operations';
import { commissionOperations } from '#/features/sales/earnings/commission/operations';
import { growthOperations } from '#/features/sales/earnings/growth/operations';
import { incomeOperations } from '#/features/sales/earnings/income/operations';
import { distributionOperations } from '#/features/sales/fieldWork/tasks/distribution/operations';
import { taskOperations } from '#/features/sales/fieldWork/tasks/operations';
import { visitOperations } from '#/features/sales/fieldWork/visits/operations';
import { couponOperations } from '#/features/sales/marketing/coupons/operations';
import { merchantDetailOperations } from '#/features/sales/merchants/merchantDetail/operations';
import { merchantPoolsOperations } from '#/features/sales/merchants/merchantPools/operations';
import { searchOperations } from '#/features/sales/merchants/merchantSearch/shared/operations';
import { homeOperations } from '#/features/sales/start/home/operations';
import { homeCardOperations } from '#/features/sales/start/home/shared/operations';
import { mineOperations } from '#/features/sales/start/mine/operations';
import { auditOperations } from '#/features/sales/teams/audits/operations';
import { salesFiguresOperations } from '#/features/sales/teams/salesFigures/operations';
import { relationOperations } from '#/features/sales/teams/salespeople/relations/operations';
import { teamOperations } from '#/features/sales/teams/team/operations';
import { caseDetailOperations } from '#/features/sales/trade/afterSales/details/operations';
import { exchangeOperations } from '#/features/sales/trade/afterSales/exchange/operations';
import { caseOperations } from '#/features/sales/trade/afterSales/shared/operations';
import { deliveryOperations } from '#/features/sales/trade/orders/deliveries/operations';
import { orderOperations } from '#/features/sales/trade/orders/operations';
import { monday, periodOf } from '#dev/samples/dates';
import { type SampleSalesperson, salespeople } from '#dev/samples/salespeople';
import { sellers } from '#dev/samples/sellers';
import { salesSamples } from '../salesService';
import type { Tables } from '../sampleAnswers';
import { askAs, type Tile, tilesIn } from '../tiles';

/**
 * Loaded eagerly, so the tables are complete before the first test asks for anything.
 */
const tables: Tables = import.meta.glob('../../../src/{features,shell}/sales/**/operations.ts', {
  eager: true,
});

/**
 * The first position is the default; a person with several needs the position passed in, since
 * answers may differ between them.
 */
const askIn = (person: SampleSalesperson, { role_code, position_id } = person.positions[0]) =>
  askAs(tables, salesSamples, person, {
    roleCode: role_code,
    positionId: position_id,
    sales_id: person.sales_id,
  });
/**
 * Unpacked by place, so the tests rely on the order of the sample salespeople.
 */
const [salesperson, manager, districtManager, communitySalesperson] = salespeople;
const ask = askIn(salesperson);
/**
 * Operations name their paging differently, so both ways are given. The limit has to exceed the
 * longest list, or counting rows would fall short of a total.
 */
const all = { offset: 0, limit: 1000, page: 1, pageSize: 1000 };

/** The days that a tile is about, of which some pages show one at a time. */
type Days = readonly string[];
const today: Days = [dayjs().format('YYYY-MM-DD')];
const daysOf = (dateType: number): Days => {
  // From Monday to Thursday the difference is 3: type 1 gives Monday to Wednesday, another type
  // would include Thursday. If a type 1 period starts today, there are no days and the sums over
  // them are 0.
  const [from, to] = periodOf(dateType);
  // The page says that the figures of a running week don't count today yet.
  const count = to.diff(from, 'day') + (dateType === 1 ? 0 : 1);
  return Array.from({ length: count }, (_, index) => from.add(index, 'day').format('YYYY-MM-DD'));
};

/**
 * Accepts amounts given as text. An undefined entry turns the total into NaN instead of passing
 * for 0.
 */
const sum = (numbers: readonly unknown[]) =>
  numbers.reduce<number>((total, number) => total + Number(number), 0);

/** How much each page lists, with the parameters that a tile opens it with. */
const listedFor = (
  ask: ReturnType<typeof askIn>,
  { sales_id: mock_bd_id }: SampleSalesperson,
): Record<string, (params: Tile['params'], days: Days) => Promise<number | undefined>> => ({
  ViewStoreLost: async () =>
    (await ask(merchantPoolsOperations, 'getLostCompanyList', { ...all, block_ids: {} })).total,
  // Asks day by day and joins the results in a set, so a merchant that is listed on two days
  // counts once.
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
  // Unlike the merchants of StoreHistory, the counts of single days are added up without removing
  // repeats.
  async VisitHistory(_, days) {
    const lists = await Promise.all(
      days.map(day =>
        ask(visitOperations, 'getSaleRecordList', { ...all, mock_bd_id, start_date: day, end_date: day }),
      ),
    );
    return sum(lists.map(({ count }) => count?.dates));
  },
  // The person and the period come from the tile's own parameters, so `days` isn't needed, and the
  // tile may be about somebody other than the one who asks.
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
  // The route and the operation name the same things differently, so the parameters are renamed
  // here.
  async ViewSkuList({ companyId, objectType, list_type }) {
    const query = { company_id: companyId, object_type: objectType, list_type, status: 0 };
    return (await ask(taskOperations, 'allTaskList', query)).sku_task?.list?.length;
  },
  ViewDeliverList: async () =>
    Number((await ask(deliveryOperations, 'getTmsList', { filter: {} })).total_unique_count),
  // The list needs a business type, for which the first entry of the menu is taken.
  async ViewServiceList() {
    const [{ businessType }] = await ask(caseOperations, 'getAfsMenu');
    return (await ask(caseOperations, 'getAfsList', { ...all, businessType })).list?.length;
  },
  // The page has several tabs, and the tile stands for all of them together.
  MyCheck: async () => sum((await ask(auditOperations, 'checkTabList')).map(({ data_count }) => data_count)),
  // The trend has no full dates, so the days are matched by the same month and day label. That is
  // unambiguous within its fifteen points. Rounding to two decimals removes the drift of adding
  // fractions, such as 0.1 + 0.2.
  async ViewCompass(_, days) {
    const { list = [] } = await ask(salesFiguresOperations, 'getAmountTrend', { is_week: 0 });
    const shown = days.map(day => dayjs(day).format('M/D'));
    const amounts = list.filter(({ display_date }) => shown.includes(display_date));
    return Number(sum(amounts.map(({ amount }) => amount)).toFixed(2));
  },
});
/**
 * Counts as the salesperson sees them; tests about somebody else build their own with listedFor.
 */
const listed = listedFor(ask, salesperson);

/**
 * Each tile is compared together with its title and route, so a failure names the tile. A route
 * without an entry in `counts` gives undefined and therefore fails against a tile that has a
 * number.
 */
async function compare(answer: unknown, days = today, counts = listed) {
  const tiles = tilesIn(answer);
  // Without this, an answer in which no tiles are found would pass, because the loop would have
  // nothing to check.
  expect(tiles).not.toEqual([]);
  for (const { title, route, params, value } of tiles)
    expect([title, route, await counts[route]?.(params, days)]).toEqual([title, route, value]);
}

test("what a salesperson's home pages say of a page is what the page lists", async () => {
  await compare(await ask(homeOperations, 'homePageHomeIndex'));
  await compare(await ask(homeCardOperations, 'coreDashBoard'));

  // The card holds the rank as text, hence the conversion below.
  const { self } = await ask(leaderboardOperations, 'rankingList', { ranking_id: 1, time_dim: 1 });
  expect(await ask(homeCardOperations, 'tmsAndRanking')).toMatchObject({
    index_tms_multi: { data: { peisong_shanghu: { value: await listed.ViewDeliverList({}, today) } } },
    index_ranking: { data: { paiming: { format: String(self?.rank_no) } } },
  });
});

test.each([0, 1])("what a manager's position %i says of a page is what the page lists", async place => {
  // Hides the salesperson's `ask` of the same name, so that everything in this test is asked from
  // the manager's position.
  const ask = askIn(manager, manager.positions[place]);
  // Built anew, because the counts depend on who asks as well as on the route.
  const counts = listedFor(ask, manager);
  await compare(await ask(homeCardOperations, 'coreDashBoard'), today, counts);
  await compare(await ask(mineOperations, 'getPersonCenterQuotaData', { date_type: 0 }), today, counts);
  expect(await ask(homeCardOperations, 'tmsAndRanking')).toMatchObject({
    index_tms_multi: { data: { peisong_shanghu: { value: await counts.ViewDeliverList({}, today) } } },
  });

  // The review on the manager's own page has no date in its request, so it is held against the
  // calculation for the current month.
  const coupons = await ask(couponOperations, 'getLeaderCalculate', { date: dayjs().format('YYYYMM') });
  const { tmonth_full_price, tmonth_send_price, tmonth_send_number, tmonth_used_price } = coupons;
  expect(await ask(mineOperations, 'getCouponReview')).toMatchObject({
    tmonth_full_price,
    tmonth_send_price,
    tmonth_send_number,
    tmonth_used_price,
  });

  const { org_id } = manager.positions[place];
  // The number 1 as org_user asks for people instead of organisations, and tab 11 is the one whose
  // first figure is the count of private merchants.
  const query = { ...all, org_id, date: today[0], date_type: 1, org_user: 1, filter: {}, tab_menu_type: 11 };
  const { list: team = [] } = await ask(teamOperations, 'getTeamList', query);
  const { saleVisitInfos: visits = [] } = await ask(visitOperations, 'getSaleAll', { data_type: 1 });
  // Sorted on both sides, since the two pages needn't list people in the same order.
  expect(team.map(({ bd_name }) => bd_name).sort()).toEqual(visits.map(({ bd_name }) => bd_name).sort());
  // The first field of each row is that count, which the merchant list has to confirm for the same
  // person and position.
  for (const { bd_id: mock_bd_id, position_id: mock_position_id, fields: [own] = [] } of team) {
    const merchants = await ask(blockOperations, 'getCompanyListNew', {
      ...all,
      comp_type: 1,
      mock_bd_id,
      mock_position_id,
    });
    // field_value has a separator from 1,000 on, so comparing it with plain digits holds for
    // smaller counts only.
    expect(own).toMatchObject({ field_value: String(merchants.total) });
  }
});

// Compares three counts before and after two assignments. The answers remember what earlier calls
// did, so the first reading has to come before either assignment.
test('what a manager hands to a salesperson waits there, and no longer for himself', async () => {
  const ask = askIn(manager);
  // Fetched again at each call, so that the second reading sees the change.
  const complaints = async () => {
    const { list = [] } = await ask(caseOperations, 'saleManagerTaskList', { curr_page: 1, page_size: 1000 });
    return list.filter(({ curr_status }) => curr_status === 2);
  };
  // Unpacking the first match throws if the sample has no such seller, which would stop the test
  // early.
  const [{ position_id }] = sellers.filter(({ sales_name }) => sales_name === '王芳');
  // The manager asks about the other person: unfinished tasks by way of the mock position, and
  // open cases from the row in the team's list.
  const waiting = async () => {
    const { unfinished } = await ask(taskOperations, 'taskCenter', { mock_position_id: position_id });
    const { list = [] } = await ask(caseOperations, 'taskListForTeam');
    return [unfinished, list.find(({ user_name }) => user_name === '王芳')?.curr_status_num];
  };

  const [before, [tasks, cases]] = [await complaints(), await waiting()];
  const { task_id } = before.find(({ company_id }) => Number(company_id) % 2 === 0) ?? {};
  // Hands over one complaint, which leaves the manager's list and joins the cases of the
  // salesperson.
  await ask(exchangeOperations, 'taskDispatch', { task_id, bd_position_id: position_id });
  // Two merchants in one text separated by a comma, which become two tasks.
  const task = { task_type: 'poster', bd_position_id: position_id, company_ids: '800100,800102' };
  await ask(distributionOperations, 'assignTaskToBd', task);
  expect(await complaints()).toHaveLength(before.length - 1);
  // Two more tasks, one for each merchant, and one more case. With 5 tasks and 1 case before, this
  // expects 7 and 2.
  expect(await waiting()).toEqual([Number(tasks) + 2, Number(cases) + 1]);
});

test.each([800100, 800102, 800108])(
  'what the page of merchant %i says is what its orders, tasks, cases and visits are',
  async company_id => {
    // Carries the merchant under both names that the operations below use.
    const of = { ...all, company_id, comp_id: company_id };
    const info = await ask(merchantDetailOperations, 'storeInfo', of);
    // Finds a figure by its visible title. A title that is absent gives NaN, which doesn't equal a
    // count.
    const figure = (name: string) =>
      Number(info.company_data?.data?.find(({ name: title }) => title === name)?.format);

    const orders = await ask(merchantDetailOperations, 'getHistoryOrderList', of);
    // Works on text, so a date followed by a time still counts for its day. An order without a
    // date is left out.
    const since = (day: string) => orders.filter(({ order_date = '' }) => order_date >= day);
    // Amounts have decimals, so a tiny difference from adding them is allowed; the number of
    // orders below has to match exactly.
    expect(figure('今日下单')).toBeCloseTo(sum(since(today[0]).map(({ order_amount }) => order_amount)));
    expect(figure('本月频次')).toBe(since(dayjs().format('YYYY-MM-01')).length);
    // The state of an order is shown in three places: the history, the order itself and its path.
    // The first four orders are enough here, with two requests for each.
    for (const { order_id, orderDetail } of orders.slice(0, 4)) {
      const order = await ask(orderOperations, 'fetchOrderDetail', { ...of, order_id });
      const { tms } = await ask(orderOperations, 'getOrderPath', { ...of, order_id });
      const state = orderDetail?.crm_order_status?.show_name;
      expect([order.crm_order_status?.show_name, tms?.status_name]).toEqual([state, state]);
    }

    const tasks = await ask(taskOperations, 'getTaskList', { company_id, task_status: 2 });
    const { record_list: visits = [] } = await ask(merchantDetailOperations, 'getRecordList', of);
    // The page gives only a number, so the tasks behind it are asked for separately.
    expect(info.task_info?.count).toBe(tasks.length);
    // Searching for the number in the field of merchant numbers should bring up this merchant's
    // card first.
    const search = { ...all, keywords: String(company_id), match_field: ['search_company_id'] };
    const [{ list: [card] = [] }] = await ask(searchOperations, 'searchCompBySaler', search);
    // Counts from Monday on, by comparing dates as text.
    const week = visits.filter(({ date_key = '' }) => date_key >= monday().format('YYYY-MM-DD'));
    expect(card.data_info?.find(({ name }) => name === '本周拜访')?.format).toBe(String(week.length));

    const { rows: cases = [] } = await ask(caseOperations, 'getAfterList', of);
    expect(figure('售后')).toBe(cases.length);
    // Each case is followed through its first item, from the merchant's list to the list by return
    // number and on to its details.
    for (const { oiListDeail: [found] = [] } of cases) {
      // A case without items has no return number to ask with.
      if (!found) continue;
      const { return_id, business_type } = found;
      const [row] = await ask(caseOperations, 'getAfsByReturnIds', {
        returnIds: [return_id],
        businessType: 0,
      });
      expect([row.statusStr, row.applyTime]).toEqual([found.status_text, found.c_t_str]);
      const request = { ...of, return_id, after_sale_type: business_type };
      // The type decides which operation knows the details: 2 is asked for as a return and 11 as a
      // compensation. Cases of other types are checked against the list only.
      if (Number(business_type) === 2) {
        const { return: detail } = await ask(caseDetailOperations, 'getReturnInfo', request);
        // The list has the amount in a form that needs converting, while the details are expected
        // to hold a number.
        expect([detail?.status_text, detail?.real_amount]).toEqual([row.statusStr, Number(row.returnAmount)]);
      } else if (Number(business_type) === 11) {
        const { rows: [detail] = [] } = await ask(caseDetailOperations, 'getCompensateInfo', request);
        const { status_text, comp_amount } = detail.item ?? {};
        expect([status_text, comp_amount]).toEqual([row.statusStr, row.compensateAmount]);
      }
    }
  },
);

// Each period is compared with its own days, so that the tiles of a longer period are checked
// against all of its days and not just today.
test.each([0, 1, 2])('what "Mine" says of the period %i is what the days list', async date_type => {
  await compare(await ask(mineOperations, 'getPersonCenterQuotaData', { date_type }), daysOf(date_type));
});

test('what a salesperson earns is the same everywhere, and the sum of what is listed', async () => {
  const rows = { page_num: 1, page_size: 1000 };
  const income = await ask(incomeOperations, 'getProfitIncomeInfo', { query_type: 'detail' });
  // The income model has two parts, taken in the order in which they are listed: `won`, which the
  // bonuses and points below must add up to, and `kept`.
  const [[won, kept], commission] = [
    (income.model_list ?? []).map(({ model_income }) => Number(model_income)),
    await ask(commissionOperations, 'getBdVisualizationDetail'),
  ];
  // The sum is compared loosely because of its decimals, but the commission page has to repeat the
  // total exactly.
  expect(Number(income.income_total)).toBeCloseTo(won + kept);
  expect(commission.this_month_salary).toBe(income.income_total);
  const bonuses = await ask(incomeOperations, 'getProfitActivityDetail', rows);
  // The same part of the income is reached by two ways, through the bonuses here and through the
  // history of points further down.
  expect(sum(bonuses.map(({ salary }) => salary))).toBe(won);
  const merchants = await ask(incomeOperations, 'getScoreCompanyList', rows);
  expect(sum((merchants.list ?? []).map(({ cur_score }) => cur_score))).toBe(merchants.total_score);
  // The first month offered is used, and its points are expected to equal the current bonuses.
  const [mon] = (await ask(incomeOperations, 'getProfitEnum', {
    query_type: 'point_history_month_enum',
  })) as string[];
  const points = await ask(incomeOperations, 'getProfitPointHistory', { ...rows, mon });
  // Checks the stated total and the sum of the rows at once, so neither can be off unnoticed.
  expect([points.total_score, sum((points.list ?? []).map(({ value }) => value))]).toEqual([won, won]);

  // Only figures whose label ends in the unit of money may be added; others would mix counts into
  // the sum.
  const figures = (commission.salary_json ?? []).filter(({ quota_desc }) => quota_desc?.endsWith('(元)'));
  expect(sum(figures.map(({ quota_value }) => quota_value))).toBeCloseTo(won + kept);
  const [income_date] = (await ask(incomeOperations, 'getProfitEnum', {
    query_type: 'history_month_enum',
  })) as string[];
  // Uses the first month of the income history, which the commission page should show as last
  // month's salary.
  const lastMonth = await ask(incomeOperations, 'getProfitIncomeHistory', { income_date });
  expect(lastMonth.total_income).toBe(commission.last_month_salary);

  const { level_info, exp_list = [] } = await ask(growthOperations, 'getLevelList');
  // The parts of the experience have to add up to what the level says.
  expect(sum(exp_list.map(({ cur }) => cur))).toBe(level_info?.cur_exp);
  // Only entries with a tag have a list of points to open, so the others are left out.
  for (const { tag: tag_key, increase } of exp_list.filter(({ tag }) => tag)) {
    const query = { ...all, month: dayjs().format('YYYY-MM'), tag_key };
    expect((await ask(growthOperations, 'getPointList', query)).total_point).toBe(increase);
  }
});

test("a district manager's home and the analysis that it opens tell the same", async () => {
  const ask = askIn(districtManager);
  const date = dayjs().format('YYYYMMDD');
  const day = { date_start: date, date_end: date, date_type: 'day' } as const;
  // Both operations get the same single day, or their figures couldn't be compared.
  const { card_list: sections = [] } = await ask(districtAnalysisOperations, 'getDashboardDetail', day);
  // One list of figures for each section, in the order of the sections, taken from the first block
  // of each.
  const figures = sections.map(({ data = [] }) => data[0].data as { name: string; format: string }[]);

  const { card_list: [top] = [] } = await ask(districtHomeOperations, 'getCoreData', day);
  // Skips the second and third entries, so the rest lines up with the sections: the first entry
  // with section 0, the fourth with section 1, and so on.
  const [main, , , ...others] = top.data as object[];
  // Each opens the section at its place.
  expect([main, ...others]).toEqual(figures.map(([first]) => first));

  const { card_list = [] } = await ask(districtHomeOperations, 'getDashboard', day);
  const business = card_list.find(({ title }) => title === '经营数据');
  // One direction only: what the business card shows must occur in some section, while the
  // sections may hold more.
  expect(figures.flat()).toEqual(expect.arrayContaining(business?.data as object[]));
  const target = card_list.find(({ template }) => template === 'TargetInfo');
  // The progress towards the target has to show the first figure of the first section, in the same
  // format.
  expect(target?.data).toMatchObject([{ current_value_format: figures[0][0].format }]);
});

test('what a community salesperson and his manager are told adds up the communities that they see', async () => {
  // The same person asks from two positions, the first as a salesperson and the second as a
  // manager.
  const [own, managed] = communitySalesperson.positions.map(position =>
    askIn(communitySalesperson, position),
  );
  const query = { ...all, point: {} };
  const { total, rows = [] } = await own(communityOperations, 'communitySearch', query);
  // Reads a figure from the tags of a community by its label; a missing label gives NaN, which
  // spoils the sums below.
  const tagOf = ({ tag_content = [] }: Community, name: string) =>
    Number(tag_content.find(({ desc }) => desc === name)?.val);
  // With buyers of 3, 0 and 2, two communities have purchases and there are five users.
  const buyers = rows.map(row => tagOf(row, '今日下单'));
  expect(
    await own(communityOperations, 'getHlBdPerformance', { date_type: 0, amount_type: 0 }),
  ).toMatchObject({
    community_cnt: total,
    community_purchase_count: buyers.filter(count => count > 0).length,
    user_cnt: sum(buyers),
  });
  const month = await own(communityOperations, 'getHlBdPerformance', { date_type: 3, amount_type: 0 });
  // Amounts are added up over the communities and have decimals, so the comparison is loose.
  expect(Number(month.amount)).toBeCloseTo(sum(rows.map(row => tagOf(row, '本月GMV'))));

  const today = dayjs().format('YYYYMMDD');
  // Status 1 stands for newly opened, and for community salespeople that list contains
  // communities.
  const opened = { status: 1, dateKey: today, point: { lat: 0, lon: 0 } };
  const changed = await own(relationOperations, 'fetchCompanyHistoryList', opened);
  const { newIncreasedNum } = await own(communityOperations, 'fetchCurrHistoryNum');
  expect(changed).toHaveLength(Number(newIncreasedNum));
  // Whatever was opened today must also turn up in the search. The search may list more, so only
  // this direction is checked.
  expect(rows.map(({ community_id }) => community_id)).toEqual(
    expect.arrayContaining(changed.map(({ companyId }) => companyId)),
  );

  // The limit has to cover all rows, because a second page would be missing from the sums.
  const team = { date_type: 1, org_id: 400, filter: { key: 'all_money', value: 2 }, page: 1, limit: 100 };
  const whole = await managed(communityOperations, 'getCManagerPerformance', { date_type: 1 });
  // Splitting by people and splitting by organisations must both lead to the manager's total, so
  // nobody is left out or counted twice.
  for (const operation of ['getCSalerList', 'getCOrgListForManager'] as const) {
    const { list = [] } = await managed(communityOperations, operation, team);
    expect(sum(list.map(({ all_money }) => all_money))).toBeCloseTo(Number(whole.all_money));
    expect(sum(list.map(({ day_live }) => day_live))).toBe(whole.day_live);
  }
});
