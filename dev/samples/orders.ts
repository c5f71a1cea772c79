import dayjs, { type Dayjs } from 'dayjs';
import { pastMoment } from './dates';
import { classes, goods, margins } from './goods';

type OrderLine = (typeof goods)[number] & { num: number };

export interface SampleOrder {
  id: number;
  /** As "2027-02-28 08:30". */
  date: string;
  daysAgo: number;
  lines: OrderLine[];
}

interface Buyer {
  id: number;
  /** Days since the last order; 0 when he has ordered today. */
  idleDays: number;
}

const linesOf = (id: number, index: number): OrderLine[] =>
  goods.slice(index % 4, (index % 4) + 2 + ((id + index) % 3)).map((line, place) => ({
    ...line,
    num: (3 + place + (Math.floor(id / 4) % 5)) * (line.byWeight ? 5 : 1),
  }));

/** Days from one order to the next. They differ, so that a team sells something every day. */
const rhythms = [1.5, 1.3, 1.7, 1.4, 1.6];

/** When people order, by days before today. All figures ask for thousands of these. */
let today = '';
let mornings: string[] = [];
function morning(daysAgo: number) {
  const now = new Date().toDateString();
  if (now !== today) [today, mornings] = [now, []];
  mornings[daysAgo] ??= dayjs().subtract(daysAgo, 'day').format('YYYY-MM-DD 08:30');
  return mornings[daysAgo];
}

/** One of his orders; 0 is the newest. */
export function orderAt({ id, idleDays }: Buyer, index: number): SampleOrder {
  // Some merchants had left, and came back.
  const pause = id % 10 === 6 && index > 5 ? 40 : 0;
  const daysAgo = idleDays + Math.floor(index * rhythms[id % rhythms.length]) + pause;
  return {
    id: id * 1000 + 999 - index,
    date: daysAgo ? morning(daysAgo) : pastMoment(dayjs(), '08:30'),
    daysAgo,
    lines: linesOf(id, index),
  };
}

/** A merchant's orders, the newest first; all, or those since so many days before today. */
export function ordersOf(buyer: Buyer, days = Number.POSITIVE_INFINITY) {
  // Some merchants are new.
  const count = buyer.id % 5 === 3 ? 8 : 170;
  const orders: SampleOrder[] = [];
  for (let index = 0; index < count; index += 1) {
    const order = orderAt(buyer, index);
    if (order.daysAgo > days) break;
    orders.push(order);
  }
  return orders;
}

export const amountOf = (lines: OrderLine[]) =>
  Number(lines.reduce((sum, { price, num }) => sum + price * num, 0).toFixed(2));

/** What is earned on them. */
export const profitOf = (lines: OrderLine[]) =>
  Number(
    lines
      .reduce((sum, { category, price, num }) => sum + price * num * margins[classes.indexOf(category)], 0)
      .toFixed(2),
  );

export const todayAmountOf = (buyer: Buyer) => amountOf(ordersOf(buyer, 0).flatMap(({ lines }) => lines));

/** What he ordered from one day to another. */
export function ordersBetween(buyer: Buyer, from: Dayjs, to: Dayjs) {
  const [first, last] = [from, to].map(day => day.format('YYYY-MM-DD'));
  return ordersOf(buyer, dayjs().diff(from.startOf('day'), 'day')).filter(
    ({ date }) => date.slice(0, 10) >= first && date.slice(0, 10) <= last,
  );
}

/** What lists and pages tell of how he usually orders. */
export function orderFigures(buyer: Buyer) {
  const orders = ordersOf(buyer, 30);
  const month = dayjs().format('YYYY-MM');
  const amount = amountOf(orders.flatMap(({ lines }) => lines));
  return {
    monthOrders: orders.filter(({ date }) => date.startsWith(month)).length,
    /** In the last 30 days. */
    averageOrder: orders.length ? (amount / orders.length).toFixed(2) : '0.00',
  };
}
