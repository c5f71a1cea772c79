import type { Dayjs } from 'dayjs';
import { isLost, type SampleCompany } from './companies';
import { amountOf, ordersBetween, ordersOf } from './orders';
import type { Seller } from './sellers';
import { isDoubted, type sampleVisits } from './visits';

interface World {
  companies: readonly SampleCompany[];
  visits: ReturnType<typeof sampleVisits>;
}

/** Who orders again after so many days has been won back. */
const BACK_AFTER = 30;

/** Tests whether a merchant is looked after by one of them. */
export const isOwn = (sellers: readonly Seller[]) => (company: SampleCompany) =>
  !company.isClue && sellers.some(({ position_id }) => position_id === company.positionId);

export const sumOf = (orders: readonly { amount: number }[]) =>
  Number(orders.reduce((sum, { amount }) => sum + amount, 0).toFixed(2));

/** What their merchants have bought, where nothing else is asked for. */
export const soldBy = (
  companies: readonly SampleCompany[],
  sellers: readonly Seller[],
  from: Dayjs,
  to: Dayjs,
) =>
  amountOf(
    companies
      .filter(isOwn(sellers))
      .flatMap(company => ordersBetween(company, from, to).flatMap(({ lines }) => lines)),
  );

/**
 * What salespeople have sold and done from one day to another, their merchants, orders and visits themselves: all figures
 * are counts and sums of these, and all lists show them.
 */
export function performanceOf(world: World, sellers: readonly Seller[], from: Dayjs, to: Dayjs = from) {
  const [begin, end] = [from.startOf('day'), to.endOf('day')];
  const isThen = (date: Dayjs) => !date.isBefore(begin) && !date.isAfter(end);
  const companies = world.companies.filter(isOwn(sellers));
  const orders = companies.flatMap(company =>
    ordersBetween(company, from, to).map(order => ({ ...order, company, amount: amountOf(order.lines) })),
  );
  const active = companies.filter(company => orders.some(order => order.company === company));
  const amount = sumOf(orders);

  const [first, last] = [from, to].map(day => day.format('YYYY-MM-DD'));
  /** Those who ordered then, after so many days without an order. */
  const after = (isPause: (days: number) => boolean) =>
    active.filter(company =>
      ordersOf(company).some(({ date, daysAgo }, index, all) => {
        const pause = (all[index + 1]?.daysAgo ?? Number.POSITIVE_INFINITY) - daysAgo;
        return isPause(pause) && date.slice(0, 10) >= first && date.slice(0, 10) <= last;
      }),
    );
  const visits = world.visits.list(
    visit =>
      !visit.company.isClue &&
      sellers.some(({ sales_id }) => sales_id === visit.salesId) &&
      isThen(visit.begin),
  );
  const onSite = visits.filter(({ byPhone }) => !byPhone);
  return {
    companies,
    orders,
    amount,
    averageOrder: orders.length ? Number((amount / orders.length).toFixed(2)) : 0,
    lost: companies.filter(isLost),
    /** Who has ordered, who did so for the first time, and who after a long while. */
    active,
    opened: after(pause => pause === Number.POSITIVE_INFINITY),
    back: after(pause => pause > BACK_AFTER && pause < Number.POSITIVE_INFINITY),
    onSite,
    /** Those that aren't doubted. */
    valid: onSite.filter(visit => !isDoubted(visit)),
    calls: visits.filter(({ byPhone }) => byPhone),
  };
}
