/*
 * Works out what a group of sellers has sold in a period and defines the figures shown from it.
 * salesOf takes the work from performanceOf, cuts its orders down to the wanted categories and
 * derives the amounts again. The sections hold one function per figure, and figuresOf applies them
 * to such a result, so the home page and the analysis share the same definitions.
 */
import type { Dayjs } from 'dayjs';
import { amountOf, profitOf } from '#dev/samples/orders';
import { performanceOf, sumOf } from '#dev/samples/performance';
import type { Seller } from '#dev/samples/sellers';
import type { SampleRun } from '../../sample';

/** What a district has sold; only goods of some categories count when these are named. */
export function salesOf(
  run: Pick<SampleRun, 'companies' | 'visits'>,
  sellers: readonly Seller[],
  from: Dayjs,
  to: Dayjs = from,
  categories: readonly string[] = [],
) {
  const work = performanceOf(run, sellers, from, to);
  const orders = work.orders
    .map(order => {
      // An order is copied with only its matching lines and a new amount. One with 100 of a wanted
      // category and 50 of another counts as 100, and one without matching lines is dropped.
      const lines = order.lines.filter(({ category }) => !categories.length || categories.includes(category));
      return { ...order, lines, amount: amountOf(lines) };
    })
    .filter(({ lines }) => lines.length > 0);
  // The fields after the spread must stay there, as they replace those of performanceOf. Whatever
  // isn't replaced, such as visits or lost merchants, doesn't depend on the categories.
  return {
    ...work,
    orders,
    amount: sumOf(orders),
    active: work.active.filter(company => orders.some(order => order.company === company)),
    profit: profitOf(orders.flatMap(({ lines }) => lines)),
  };
}

export type Sales = ReturnType<typeof salesOf>;

export const money = (amount: number) => amount.toLocaleString('en', { maximumFractionDigits: 0 });
/**
 * 1 of 3 gives 33.3%, and a whole of 0 gives 0% without a decimal.
 */
const share = (part: number, whole: number) => `${whole ? ((100 * part) / whole).toFixed(1) : 0}%`;

type Measure = (sales: Sales) => string | number;

/** The sections of the analysis. The first figure of each stands on top of the home page, and opens it. */
export const sections: Record<string, Record<string, Measure>> = {
  下单额: {
    下单额: ({ amount }) => money(amount),
    订单数: ({ orders }) => orders.length,
    毛利额: ({ profit }) => money(profit),
    毛利率: ({ profit, amount }) => share(profit, amount),
  },
  下单商户: {
    下单商户: ({ active }) => active.length,
    未下单商户: ({ companies, active }) => companies.length - active.length,
    流失商户: ({ lost }) => lost.length,
  },
  新开商户: {
    新开商户: ({ opened }) => opened.length,
    复活商户: ({ back }) => back.length,
  },
  客单价: {
    客单价: ({ amount, orders }) => money(amount / (orders.length || 1)),
    // Counts lines, not pieces: 7 lines in 3 orders give 2.3.
    单均商品: ({ orders }) => (orders.flatMap(({ lines }) => lines).length / (orders.length || 1)).toFixed(1),
  },
  有效拜访: {
    有效拜访: ({ valid }) => valid.length,
    上门拜访: ({ onSite }) => onSite.length,
    电话拜访: ({ calls }) => calls.length,
  },
};

/**
 * The figures keep the order of the keys, which callers rely on when they take the first or skip
 * it.
 */
export const figuresOf = (measures: Record<string, Measure>, sales: Sales) =>
  Object.entries(measures).map(([name, measure]) => ({ name, format: String(measure(sales)) }));
