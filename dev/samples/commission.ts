import dayjs, { type Dayjs } from 'dayjs';
import type { SampleCompany } from './companies';
import { classes } from './goods';
import { performanceOf, soldBy } from './performance';
import type { Seller } from './sellers';

/** What a salesperson gets of what his merchants buy. */
const SHARE = 0.003;

const shareOf = (amount: number) => Number((amount * SHARE).toFixed(2));

/** What a merchant can bring in a month besides, with its points, each worth 1元. */
export const goals = {
  opened: { title: '新开商户', points: 80, page: 'ViewOrderList' },
  back: { title: '复活商户', points: 40, page: 'ViewOrderList' },
  category: { title: '新开品类', points: 20, page: 'ViewGoodRecommend' },
  visit: { title: '本月上门拜访', points: 10, page: 'ViewVisitHome' },
  orders: { title: '本月下单满12次', points: 10, page: 'ViewOrderList' },
};

export interface Goal {
  kind: keyof typeof goals;
  company: SampleCompany;
  /** Of goods. */
  category?: string;
  /** When it was reached. */
  date?: string;
}

export const pointsOf = (reached: readonly Goal[]) =>
  reached.reduce((sum, { kind }) => sum + goals[kind].points, 0);

export const describe = ({ kind, category }: Goal) => ({
  ...goals[kind],
  title: category ? `${goals[kind].title}：${category}` : goals[kind].title,
});

/** The days of a month that commission has been reckoned for. Yesterday is the last one. */
export function reckonedMonth(back = 0): [from: Dayjs, to: Dayjs] {
  const yesterday = dayjs().subtract(1, 'day');
  const month = yesterday.startOf('month').subtract(back, 'month');
  return [month, back ? month.endOf('month') : yesterday];
}

/** A month's share in points, which levels follow from. */
export const sharePoints = (companies: SampleCompany[], sellers: readonly Seller[], back = 0) =>
  Math.round(shareOf(soldBy(companies, sellers, ...reckonedMonth(back))) / 100);

/**
 * What salespeople have earned from one day to another, and with what: all pages about their income, commission and points
 * add this up.
 */
export function commissionOf(
  world: Parameters<typeof performanceOf>[0],
  sellers: readonly Seller[],
  [from, to] = reckonedMonth(),
) {
  const work = performanceOf(world, sellers, from, to);
  const found = work.companies.flatMap((company): Goal[] => {
    const orders = work.orders.filter(order => order.company === company).reverse();
    const visit = work.onSite.findLast(({ company: visited }) => visited === company);
    const isNew = work.opened.includes(company);
    const first = { company, date: orders[0]?.date };
    return [
      ...(isNew ? [{ ...first, kind: 'opened' as const }] : []),
      ...(work.back.includes(company) ? [{ ...first, kind: 'back' as const }] : []),
      ...(isNew ? classes : []).map(category => ({
        kind: 'category' as const,
        company,
        category,
        date: orders.find(({ lines }) => lines.some(line => line.category === category))?.date,
      })),
      { kind: 'visit', company, date: visit?.begin.format('YYYY-MM-DD HH:mm') },
      { kind: 'orders', company, date: orders[11]?.date },
    ];
  });
  const reached = found
    .filter(({ date }) => date)
    .sort((one, other) => String(other.date).localeCompare(String(one.date)));
  const share = shareOf(work.amount);
  const points = pointsOf(reached);
  return { ...work, goals: found, reached, share, points, total: (share + points).toFixed(2) };
}
