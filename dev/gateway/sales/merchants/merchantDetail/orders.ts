import dayjs, { type Dayjs } from 'dayjs';
import type {
  CategoryAmount,
  OrderSummary,
} from '#/features/sales/merchants/merchantDetail/shared/orderRecords';
import type { RequestBody } from '#dev/gateway/sample';
import type { SampleCompany } from '#dev/samples/companies';
import { daysAgo } from '#dev/samples/dates';
import { classes, goods } from '#dev/samples/goods';
import { amountOf, ordersBetween, ordersOf, type SampleOrder } from '#dev/samples/orders';

export const money = (amount: number) =>
  amount.toLocaleString('en-US', { minimumFractionDigits: 2, maximumFractionDigits: 2 });

/** How an order stands, by the codes that the services know its states by. */
export const orderStates = {
  unconfirmed: { code: 1, show_name: '待确认', font_color: '#FF4E4E' },
  waiting: { code: 2, show_name: '待发货', font_color: '#FF711D' },
  underWay: { code: 3, show_name: '配送中', font_color: '#3072F6' },
  done: { code: 51, show_name: '已完成', font_color: '#999999' },
};

/** Merchants confirm their orders, which come on the next day: to some first, to others last. */
export function stateOf({ id, confirmedOrders = [] }: SampleCompany, order: SampleOrder) {
  const { unconfirmed, waiting, underWay, done } = orderStates;
  if (order.daysAgo === 0) return confirmedOrders.includes(order.id) ? waiting : unconfirmed;
  return order.daysAgo === 1 ? [underWay, done, waiting][(id % 5) % 3] : done;
}

export const isLocked = ({ id }: SampleOrder) => (id % 5 === 2 ? 1 : 0);

/** A merchant's orders as his list shows them. */
export const orderSummaries = (company: SampleCompany): OrderSummary[] =>
  ordersOf(company).map(order => ({
    order_id: order.id,
    company_id: company.id,
    order_date: order.date,
    order_amount: amountOf(order.lines),
    orderDetail: {
      order_item: order.lines.map(({ name, picture, price, unit, num }) => ({
        sku_name: name,
        item_pic: picture,
        ssu: [{ price, format: unit, num }],
      })),
      is_lock_goods: isLocked(order),
      status: stateOf(company, order).show_name,
      crm_order_status: stateOf(company, order),
      order_count: order.lines.reduce((sum, { num }) => sum + num, 0),
    },
  }));

/** The first day of the day (1), week (2) or month (3) that ends with this one. */
const firstDay = (last: Dayjs, dateType: unknown) => {
  if (Number(dateType) === 3) return last.startOf('month');
  return Number(dateType) === 2 ? last.subtract((last.day() + 6) % 7, 'day') : last;
};

/** What he ordered in the period of a request, and in the periods before it; the latest first. */
export function periodsOf(company: SampleCompany, { date_key, date_type }: RequestBody, count: number) {
  let last = dayjs(String(date_key));
  return Array.from({ length: count }, () => {
    const [from, to] = [firstDay(last, date_type), last];
    last = from.subtract(1, 'day');
    return { last: to, orders: ordersBetween(company, from, to) };
  });
}

const amountsBy = (orders: SampleOrder[]) => {
  const lines = orders.flatMap(order => order.lines);
  return (name: string) => amountOf(lines.filter(({ category }) => category === name));
};

/** What he bought of each category, and how that differs from the same time before; the largest first. */
export function categoryShares(orders: SampleOrder[], before: SampleOrder[]) {
  const total = amountOf(orders.flatMap(({ lines }) => lines));
  const [now, then] = [amountsBy(orders), amountsBy(before)];
  return classes
    .map(name => ({ name, amount: now(name), difference: now(name) - then(name) }))
    .filter(({ amount }) => amount > 0)
    .map(share => ({ ...share, percent: Math.round((share.amount / total) * 1000) / 10 }))
    .sort((one, other) => other.amount - one.amount);
}

export function categoryAmounts(company: SampleCompany, body: RequestBody): CategoryAmount[] {
  const [period, before] = periodsOf(company, body, 2);
  return categoryShares(period.orders, before.orders).map(({ name, amount, difference, percent }) => ({
    class1_name: name,
    value: money(amount),
    diff_amount: money(difference),
    amount_rate: percent,
  }));
}

/** The goods that he bought in the period of a request, those that he hadn't bought in the one before, and the others. */
export function goodsGroups(company: SampleCompany, period: RequestBody) {
  const [now, before] = periodsOf(company, period, 2).map(
    ({ orders }) =>
      (name: string) =>
        orders.filter(({ lines }) => lines.some(line => line.name === name)).length,
  );
  const all = goods.map((sample, index) => ({ ...sample, id: 1000 + index, days: now(sample.name) }));
  const bought = all.filter(({ days }) => days > 0);
  return {
    bought,
    added: bought.filter(({ name }) => !before(name)),
    missing: all.filter(({ days }) => !days),
  };
}

/** The same for this month. */
export const goodsOfMonth = (company: SampleCompany) =>
  goodsGroups(company, { date_key: daysAgo(0), date_type: 3 });
