/*
 * Answers the requests of the sales figure pages from a sample run: a tip, two trends, shares of
 * categories and goods, and kinds of merchants. Most answers go through soldIn, which narrows the
 * run to the sellers that a request means and to a span of days. The trends first take fifteen
 * points from pointsOf and then count orders or merchants into them. Nothing is stored here, so
 * the current date moves the figures along.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { salesFiguresOperations } from '#/features/sales/teams/salesFigures/operations';
import { isCore } from '#dev/samples/companies';
import { monday } from '#dev/samples/dates';
import { amountOf, ordersOf } from '#dev/samples/orders';
import { isOwn, performanceOf, sumOf } from '#dev/samples/performance';
import type { SampleSalesperson } from '#dev/samples/salespeople';
import { type Handlers, type RequestBody, type SampleRun, salesAnswersTo } from '../../sample';
import { sellersFor } from '../whose';

const baseParams = JSON.stringify({ mock_position_id: 7101, org_id: '', is_org: 0 });
/**
 * Serves twice: as a sample parameter, and as the base of the tip in getCallTips, which puts its
 * own reason in place of this one.
 */
const reminder = { tips: '销售额下降', reason: '最近7天的销售额比之前7天下降8%' };

export const sampleParams = {
  ViewCompass: { mock_position_id: 7101, is_org: 0, org_id: '', name: '赵敏' },
  ViewExcReminder: { tipList: [reminder] },
  ViewSaleTrender: { baseParams },
  ViewCustomerTrend: { baseParams, isVip: 'all' },
  ViewTopSku: { baseParams, date: dayjs().format('YYYYMMDD') },
};

/** The last fifteen days, or as many weeks from Monday on; the last one lasts until today. */
function pointsOf({ is_week }: RequestBody) {
  const unit = Number(is_week) ? 'week' : 'day';
  const last = unit === 'week' ? monday() : dayjs().startOf('day');
  // Index 14 is the current day or week and index 0 lies 14 units before it. Each `to` equals the
  // next point's `from`, so it has to be read as an exclusive end.
  return Array.from({ length: 15 }, (_, index) => {
    const from = last.subtract(14 - index, unit);
    return { display_date: from.format('M/D'), from, to: from.add(1, unit) };
  });
}

/**
 * Text comparison works because the format is zero-padded with the year first. With the end
 * included, an order on a boundary would count in two points.
 */
const isBetween = (date: string, from: Dayjs, to: Dayjs) =>
  date >= from.format('YYYY-MM-DD') && date < to.format('YYYY-MM-DD');

/**
 * A percentage with one decimal: 1 of 3 gives round(333.3) / 10 = 33.3. A whole of 0 gives 0
 * instead of NaN.
 */
const shareOf = (part: number, whole: number) => (whole ? Math.round((1000 * part) / whole) / 10 : 0);

/**
 * From 100 to 92 is -8. `before` must not be 0, which the caller checks.
 */
const percent = (now: number, before: number) => Math.round((100 * (now - before)) / before);

export default (run: SampleRun): Handlers => {
  // The defaults apply when a caller passes no days. A date that the body lacks as well becomes
  // the present moment, as dayjs(undefined) does.
  const soldIn = (body: RequestBody, person: SampleSalesperson, from = body.startDate, to = body.endDate) =>
    performanceOf(run, sellersFor(body, person), dayjs(from), dayjs(to));

  /** What was sold of each kind of goods, the most first. */
  function soldBy(key: 'category' | 'name', body: RequestBody, person: SampleSalesperson) {
    const lines = soldIn(body, person).orders.flatMap(order => order.lines);
    return [...new Set(lines.map(line => line[key]))]
      .map(name => ({ name, amount: amountOf(lines.filter(line => line[key] === name)) }))
      .sort((one, other) => other.amount - one.amount);
  }

  return salesAnswersTo(salesFiguresOperations, {
    getCallTips(body, person) {
      // If today is the 15th, `week` is the 8th: the recent span is the 9th to the 15th and the
      // earlier one the 2nd to the 8th, so they share no day.
      const [today, week] = [dayjs(), dayjs().subtract(1, 'week')];
      const now = soldIn(body, person, week.add(1, 'day'), today).amount;
      const before = soldIn(body, person, week.subtract(6, 'day'), week).amount;
      const change = before ? percent(now, before) : 0;
      const reason = `最近7天的销售额比之前7天下降${-change}%`;
      // A fall that rounds to zero percent gives no tip. The reason has to follow the spread, or
      // the sample text would win.
      return { list: { list: change < 0 ? [{ ...reminder, reason }] : [] } };
    },
    getAmountTrend(body, person) {
      const points = pointsOf(body);
      const { orders } = soldIn(body, person, points[0].from, dayjs());
      const list = points.map(({ display_date, from, to }) => ({
        display_date,
        amount: sumOf(orders.filter(({ date }) => isBetween(date, from, to))),
      }));
      return { list };
    },
    getCompanyTrend(body, person) {
      const own = run.companies.filter(isOwn(sellersFor(body, person)));
      const list = pointsOf(body).map(({ display_date, to }) => {
        // Whoever had ordered by then was a merchant.
        const then = own.filter(company => dayjs(ordersOf(company).at(-1)?.date).isBefore(to));
        const vip_amount = then.filter(isCore).length;
        return { display_date, amount: then.length, normal_amount: then.length - vip_amount, vip_amount };
      });
      return { list };
    },
    getCategoryDistribution(body, person) {
      const sold = soldBy('category', body, person);
      const all = sumOf(sold);
      const rows = sold.map(({ name, amount }) => ({
        class_name: name,
        amount,
        proportion: shareOf(amount, all),
      }));
      // soldBy puts the largest amounts first, so these are the four biggest categories; `other`
      // is empty when there are no more than four.
      return { list: { top: rows.slice(0, 4), other: rows.slice(4) } };
    },
    getTopSku: (body, person) => ({ list: soldBy('name', body, person) }),
    getCompanyType(body, person) {
      const { active, opened } = soldIn(body, person);
      const own = run.companies.filter(isOwn(sellersFor(body, person)));
      // The three counts add up to own.length, provided that the opened merchants are among the
      // active ones.
      const kinds = {
        活跃: active.length - opened.length,
        新开: opened.length,
        未下单: own.length - active.length,
      };
      return {
        list: Object.entries(kinds).map(([typename, nums]) => ({
          typename,
          nums,
          proportion: shareOf(nums, own.length),
          field_toast: typename === '未下单' ? '当天没有下单的商户' : '',
        })),
      };
    },
  });
};
