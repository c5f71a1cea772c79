/*
 * Reports what salespeople spent on adjustments and coupons, against their budgets. Each money
 * call turns the request into sellers with sellersFor, fetches their expenses for a span of days,
 * and then sums, groups or lists them. The kind of expense is a key, adjust or coupon, that picks
 * the matching part of both the expenses and the budgets.
 */
import dayjs from 'dayjs';
import { feeOperations } from '#/features/sales/marketing/fees/operations';
import type { KindConfig } from '#/features/sales/marketing/fees/records';
import { periods } from '#dev/samples/dates';
import { budgetsOf, expensesOf } from '#dev/samples/expenses';
import { type Handlers, pageOf, type SampleRun, salesAnswersTo } from '../../sample';
import { sellersFor } from '../whose';

const config: KindConfig[] = [
  {
    second_html: 'adjust',
    second_filter_itmes: [
      { key: 'pre', desc: '预占' },
      { key: 'real', desc: '实占' },
    ],
  },
  {
    second_html: 'coupon',
    second_filter_itmes: [
      { key: 'send', desc: '已发放' },
      { key: 'used', desc: '已使用' },
    ],
  },
];

/**
 * Rounding to cents hides floating-point remains, so 0.1 and 0.2 add up to 0.3; an empty list
 * gives 0.
 */
const sumOf = (expenses: readonly { money: number }[]) =>
  Number(expenses.reduce((sum, { money }) => sum + money, 0).toFixed(2));
const usedOf = <Expense extends { isUsed: boolean }>(expenses: readonly Expense[]) =>
  expenses.filter(({ isUsed }) => isUsed);

export default (run: SampleRun): Handlers =>
  salesAnswersTo(feeOperations, {
    getExpensesConfig: () => config,
    getCurrMoney({ expenses_type, ...body }, person) {
      const sellers = sellersFor(body, person);
      const spent = expensesOf(run, sellers, ...periods.month())[expenses_type];
      const [total, used] = [budgetsOf(sellers)[expenses_type], sumOf(spent)];
      // What remains never drops below zero: a budget of 1000 with 1200 used leaves 0.00, while
      // used_money still says 1200.
      return {
        remaind_money: Math.max(0, total - used).toFixed(2),
        total_money: total,
        used_money: used,
        count: spent.length,
      };
    },
    getChartData(body, person) {
      // Seven months back plus the current one make the eight points of the chart, so in August it
      // starts with January.
      const first = dayjs().startOf('month').subtract(7, 'month');
      const all = expensesOf(run, sellersFor(body, person), first, dayjs());
      return {
        data: Array.from({ length: 8 }, (_, index) => {
          const month = first.add(index, 'month').format('YYYY-MM');
          // Expense dates are text that begins with year and month, so a prefix is enough to sort
          // them into months. A month without expenses still gets a point, with zeros.
          const isThen = ({ date }: { date: string }) => date.startsWith(month);
          const [adjust, coupon] = [all.adjust.filter(isThen), all.coupon.filter(isThen)];
          return {
            time_key: month.replace('-', ''),
            adjust_money: sumOf(adjust),
            adjust_money_real: sumOf(usedOf(adjust)),
            adjust_num: adjust.length,
            coupon_money: sumOf(coupon),
            coupon_money_real: sumOf(usedOf(coupon)),
            coupon_num: coupon.length,
          };
        }),
      };
    },
    getExpensesList({ date_key, filter, money_order, page_size, curr_page, expenses_type, ...body }, person) {
      const day = dayjs(String(date_key));
      const spent = expensesOf(run, sellersFor(body, person), day, day)[expenses_type];
      const way = money_order === 'asc' ? 1 : -1;
      // The filters real and used, one for each kind, both mean isUsed; other values keep the
      // whole day. Sorting compares the numbers before money becomes text, largest first unless
      // asc is asked for. Cutting 11 characters off the date leaves the time.
      const rows = (['real', 'used'].includes(filter) ? usedOf(spent) : spent)
        .toSorted((one, other) => (one.money - other.money) * way)
        .map(({ company, date, money }) => ({
          company_id: company.id,
          company_name: company.name,
          show_time: date.slice(11),
          money: money.toFixed(2),
        }));
      return pageOf(rows, { pageNum: curr_page, pageSize: page_size });
    },
  });
