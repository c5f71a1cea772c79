/*
 * Builds the analysis dashboard of a district: cards grouped by section, with figures, trends and
 * rankings. The request's filters first narrow the companies and categories, then salesOf is run
 * for the chosen period, for the days of the trend and for the equally long stretch before it. The
 * filter menus and the code that applies them share one numbering, in which each value is a
 * position in its list counted from 1.
 */
import dayjs, { type Dayjs } from 'dayjs';
import type { SampleCompany } from '#dev/samples/companies';
import { classes } from '#dev/samples/goods';
import { amountOf, ordersOf, profitOf, type SampleOrder } from '#dev/samples/orders';
import type { SampleSalesperson } from '#dev/samples/salespeople';
import type { RequestBody, SampleRun } from '../../../sample';
import { filterMenu } from '../../blocks';
import { sellersFor } from '../../whose';
import { figuresOf, money, type Sales, salesOf, sections } from '../figures';
import { collectedOf } from './monitor';

/** What was sold of each category, the most first. */
export function ranking(orders: readonly Pick<SampleOrder, 'lines'>[]) {
  // An order with goods of two categories counts once in each, so the shares of orders can add up
  // to more than 1, while each line's amount goes to one category only.
  const lines = orders.flatMap(order => order.lines);
  // The shares are fractions, not percentages: 300 of 1200 gives 0.25. With nothing sold the
  // divisor becomes 1, which avoids NaN.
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

/**
 * If the menu isn't found, kinds ends up empty, and both the filter for merchant types and the
 * circle chart have no entries.
 */
const kitchens = filterMenu(1).common_use_filter?.data?.find(({ key }) => key === 'company_main_type')?.menu;
const kinds = (kitchens ?? []).map(({ filter_name = '' }) => filter_name);

/** What the figures can be narrowed down to. */
export const filters = [
  ['class1', '一级品类', classes],
  ['comp_type', '商户类型', kinds],
  ['user_type', '用户类型', ['新客', '老客']],
].map(([key, filter_name, names]) => ({
  key: key as string,
  filter_name: filter_name as string,
  menu: (names as string[]).map((name, index) => ({ filter_name: name, value: index + 1 })),
}));

/**
 * Brings mainType down to the numbering of the filter menu, so 10 803 becomes 3 and matches the
 * third of the kinds.
 */
const kindOf = ({ mainType }: SampleCompany) => mainType - 10_800;
/** 1 who has begun to buy in the last month, 2 all others. */
const ageOf = (company: SampleCompany) => (dayjs().diff(ordersOf(company).at(-1)?.date, 'day') < 30 ? 1 : 2);

/** A single day shows together with those before it. */
const FEWEST_DAYS = 7;

/** What was sold on each day of a period. */
function trendOf({ orders }: Sales, from: Dayjs, days: number) {
  // Each day gets a point even if nothing was sold, so two trends of the same length can be laid
  // over each other place by place.
  return Array.from({ length: days }, (_, place) => {
    const day = from.add(place, 'day');
    const lines = orders
      .filter(({ date }) => date.startsWith(day.format('YYYY-MM-DD')))
      .flatMap(order => order.lines);
    // The amount stays a number here, unlike in ranking, where money turns it into text.
    const amount = amountOf(lines);
    return {
      date_key: day.format('YYYYMMDD'),
      sales_sum_amount: amount,
      operating_profit_rate: profitOf(lines) / (amount || 1),
    };
  });
}

/** The sections of the analysis, with the figures of a day, a week or a month. */
export function dashboardOf(
  run: SampleRun,
  { date_start, date_end, class1 = [], comp_type = [], user_type = [], ...body }: RequestBody,
  person: SampleSalesperson,
) {
  // An empty choice lets everything through, so a filter that wasn't set doesn't hide all
  // companies.
  const isAmong = (chosen: number[], value: number) => !chosen.length || chosen.includes(value);
  const companies = run.companies.filter(
    company => isAmong(comp_type, kindOf(company)) && isAmong(user_type, ageOf(company)),
  );
  // The chosen values count from 1, so [2] picks classes[1]. With no choice the list is empty,
  // which salesOf takes as all categories.
  const categories = classes.filter((_, index) => class1.includes(index + 1));
  const sold = (from: Dayjs, to: Dayjs) =>
    salesOf({ ...run, companies }, sellersFor(body, person), from, to, categories);

  const [start, end] = [dayjs(date_start), dayjs(date_end)];
  // Both ends count, hence the added 1. A single day gives 1 and is raised to 7, while a month of
  // 30 days stays at 30.
  const days = Math.max(end.diff(start, 'day') + 1, FEWEST_DAYS);
  // With 7 days, first lies 6 days before the end and before 13 days, so the earlier stretch
  // covers the 7 days up to the eve of first.
  const [first, before] = [days - 1, 2 * days - 1].map(count => end.subtract(count, 'day'));
  // The figures keep to the chosen period, even where the trend reaches further back to fill its
  // days.
  const sales = sold(start, end);
  const now = trendOf(sold(first, end), first, days);
  const last = trendOf(sold(before, first.subtract(1, 'day')), before, days);
  const trend = (title: string, list: object) => ({ template: 'trend', title, data: { list } });
  // Only merchants who ordered in the period are counted. Kinds without any are dropped when the
  // chart is built.
  const shares = kinds.map((field_toast, index) => ({
    field_toast,
    nums: sales.active.filter(company => kindOf(company) === index + 1).length,
  }));
  // The keys must match the titles in sections, because the cards below look their charts up by
  // title. A section without an entry shows its figures alone.
  const charts: Record<string, object[]> = {
    下单额: [
      trend('下单额走势', { this: now, last }),
      { template: 'CategoryTopAmount', title: '品类排行', data: ranking(sales.orders) },
      trend('毛利率走势', now),
    ],
    下单商户: [
      { template: 'circle', title: '商户构成', data: { list: shares.filter(({ nums }) => nums) } },
      {
        template: 'DataDisplay',
        title: '商户资料',
        jump_type: 'page',
        jump_content: 'DISTRICT/ViewItemVolume',
        data: collectedOf(run, sellersFor(body, person)),
      },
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
