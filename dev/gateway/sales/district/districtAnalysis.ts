import dayjs, { type Dayjs } from 'dayjs';
import { districtAnalysisOperations } from '#/features/sales/district/districtAnalysis/operations';
import type { Organisation } from '#/features/sales/district/districtAnalysis/orgTask/records';
import { activityOperations } from '#/features/sales/fieldWork/tasks/activities/operations';
import { type SampleCompany, sampleCompanies } from '#dev/samples/companies';
import { classes } from '#dev/samples/goods';
import { amountOf, ordersOf, profitOf, type SampleOrder } from '#dev/samples/orders';
import { organisationsBelow, pathTo } from '#dev/samples/organisations';
import type { SampleSalesperson } from '#dev/samples/salespeople';
import { type Seller, sellersIn } from '#dev/samples/sellers';
import { type Handlers, type RequestBody, type SampleRun, salesAnswersTo } from '../../sample';
import { filterMenu } from '../blocks';
import { sellersFor } from '../whose';
import { figuresOf, money, type Sales, salesOf, sections } from './figures';

/** What was sold of each category, the most first. */
function ranking(orders: readonly Pick<SampleOrder, 'lines'>[]) {
  const lines = orders.flatMap(order => order.lines);
  const all = amountOf(lines);
  return classes
    .map(name => {
      const amount = amountOf(lines.filter(({ category }) => category === name));
      const count = orders.filter(order => order.lines.some(({ category }) => category === name)).length;
      return {
        class1_name: name,
        sales_sum_amount: money(amount),
        order_success: count,
        all_amount_perce: amount / (all || 1),
        order_success_perce: count / (orders.length || 1),
      };
    })
    .filter(({ order_success }) => order_success > 0)
    .sort((one, other) => other.all_amount_perce - one.all_amount_perce);
}

export const sampleParams = {
  ViewTopCategory: { list: ranking(sampleCompanies().flatMap(company => ordersOf(company, 0))) },
  ViewOrgTask: { id: 5, title: '新客寻宝' },
};

const kitchens = filterMenu(1).common_use_filter?.data?.find(({ key }) => key === 'company_main_type')?.menu;
const kinds = (kitchens ?? []).map(({ filter_name = '' }) => filter_name);

const filters = [
  ['class1', '一级品类', classes],
  ['comp_type', '商户类型', kinds],
  ['user_type', '用户类型', ['新客', '老客']],
].map(([key, filter_name, names]) => ({
  key: key as string,
  filter_name: filter_name as string,
  menu: (names as string[]).map((name, index) => ({ filter_name: name, value: index + 1 })),
}));

const kindOf = ({ mainType }: SampleCompany) => mainType - 10_800;
/** 1 who has begun to buy in the last month, 2 all others. */
const ageOf = (company: SampleCompany) => (dayjs().diff(ordersOf(company).at(-1)?.date, 'day') < 30 ? 1 : 2);

/** A single day shows together with those before it. */
const FEWEST_DAYS = 7;

/** What was sold on each day of a period. */
function trendOf({ orders }: Sales, from: Dayjs, days: number) {
  return Array.from({ length: days }, (_, place) => {
    const day = from.add(place, 'day');
    const lines = orders
      .filter(({ date }) => date.startsWith(day.format('YYYY-MM-DD')))
      .flatMap(order => order.lines);
    const amount = amountOf(lines);
    return {
      date_key: day.format('YYYYMMDD'),
      sales_sum_amount: amount,
      operating_profit_rate: profitOf(lines) / (amount || 1),
    };
  });
}

const organisationOf = (id: number): Organisation => {
  const path = pathTo(id).map(({ org_name }) => org_name);
  return { org_id: id, org_name: path.at(-1), org_path: path.join('/'), org_path_name: path.join('/') };
};

export default (run: SampleRun): Handlers => {
  function dashboardOf(
    { date_start, date_end, class1 = [], comp_type = [], user_type = [], ...body }: RequestBody,
    person: SampleSalesperson,
  ) {
    const isAmong = (chosen: number[], value: number) => !chosen.length || chosen.includes(value);
    const companies = run.companies.filter(
      company => isAmong(comp_type, kindOf(company)) && isAmong(user_type, ageOf(company)),
    );
    const categories = classes.filter((_, index) => class1.includes(index + 1));
    const sold = (from: Dayjs, to: Dayjs) =>
      salesOf({ ...run, companies }, sellersFor(body, person), from, to, categories);

    const [start, end] = [dayjs(date_start), dayjs(date_end)];
    const days = Math.max(end.diff(start, 'day') + 1, FEWEST_DAYS);
    const [first, before] = [days - 1, 2 * days - 1].map(count => end.subtract(count, 'day'));
    const sales = sold(start, end);
    const now = trendOf(sold(first, end), first, days);
    const last = trendOf(sold(before, first.subtract(1, 'day')), before, days);
    const trend = (title: string, list: object) => ({ template: 'trend', title, data: { list } });
    const shares = kinds.map((field_toast, index) => ({
      field_toast,
      nums: sales.active.filter(company => kindOf(company) === index + 1).length,
    }));
    const charts: Record<string, object[]> = {
      下单额: [
        trend('下单额走势', { this: now, last }),
        { template: 'CategoryTopAmount', title: '品类排行', data: ranking(sales.orders) },
        trend('毛利率走势', now),
      ],
      下单商户: [
        { template: 'circle', title: '商户构成', data: { list: shares.filter(({ nums }) => nums) } },
      ],
    };
    return Object.entries(sections).map(([title, measures]) => ({
      template: 'CardGroup',
      title,
      data: [
        { template: 'DataDisplay', title: '概况', data: figuresOf(measures, sales) },
        ...(charts[title] ?? []),
      ],
    }));
  }

  /** What is known of merchants. */
  function monitorOf(sellers: readonly Seller[], day: Dayjs) {
    const { companies, opened } = salesOf(run, sellers, day);
    const rate = (has: (company: SampleCompany) => unknown) =>
      `${((100 * companies.filter(has).length) / (companies.length || 1)).toFixed(2)}%`;
    const collected = companies.filter(({ isCertified }) => isCertified);
    return [
      {
        template: 'BranockMonitorOverview',
        data: [
          { name: '总收集完成率', format: rate(({ isCertified }) => isCertified) },
          { name: '应收集商户', value: companies.length },
          { name: '已收集商户', value: collected.length },
          { name: '当日新开', value: opened.length },
        ],
      },
      {
        template: 'DataDisplay',
        title: '商户信息',
        data: [
          { name: '联系人', format: rate(({ person }) => person) },
          { name: '收货地址', format: rate(({ address }) => address) },
          { name: '菜系', format: rate(({ mainType }) => mainType) },
          { name: '认证', format: rate(({ isCertified }) => isCertified) },
          { name: '所属企业', format: rate(({ corpId }) => corpId) },
          { name: '菜单照片', format: rate(({ hasMenu }) => hasMenu) },
        ],
      },
    ];
  }

  /** What salespeople have reached in an activity, as its own pages tell it. */
  async function reached(body: RequestBody, person: SampleSalesperson, sellers: readonly Seller[]) {
    const receivers = await Promise.all(
      sellers.map(async ({ sales_id, sales_name, role_name, position_id }) => {
        const query = { ...body, mock_position_id: position_id };
        const [{ list = [] }, { total = 0 }] = [
          await run.ask(activityOperations, 'getBdSalaryList', { ...query, page_num: 1 }, person),
          await run.ask(activityOperations, 'actCompanyList', { ...query, offset: 0, limit: 1 }, person),
        ];
        return {
          bd_name: sales_name,
          role_name,
          sale_code: `XS${sales_id}`,
          position_id,
          complete_count: list.length,
          item_count: total,
          reward_value: list.reduce((sum, { salary }) => sum + Number(salary), 0),
        };
      }),
    );
    const sum = (figure: 'complete_count' | 'item_count' | 'reward_value') =>
      receivers.reduce((total, receiver) => total + Number(receiver[figure]), 0);
    return {
      receiver_list: receivers,
      total_reward_value: sum('reward_value'),
      total_complete_count: sum('complete_count'),
      total_item_count: sum('item_count'),
    };
  }

  /** The named organisation, or else the manager's own. */
  const idOf = ({ org_id, positionId }: RequestBody, { positions }: SampleSalesperson) =>
    Number(
      org_id ?? (positions.find(({ position_id }) => position_id === positionId) ?? positions[0]).org_id,
    );

  return salesAnswersTo(districtAnalysisOperations, {
    getBrannockMonitor: (body, person) => ({
      card_list: monitorOf(sellersFor(body, person), dayjs(body.date_start)),
    }),
    getSaleFilter: () => filters,
    getDashboardDetail: (body, person) => ({ card_list: dashboardOf(body, person) }),
    async orgList(body, person) {
      const id = idOf(body, person);
      const { receiver_list: _, ...totals } = await reached(body, person, sellersIn(id));
      const org_list = organisationsBelow(id).map(({ org_id }) => organisationOf(org_id));
      return { ...organisationOf(id), org_list, ...totals };
    },
    receiverList: (body, person) => reached(body, person, sellersIn(idOf(body, person))),
  });
};
