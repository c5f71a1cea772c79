import type { Dayjs } from 'dayjs';
import { performanceOf } from './performance';
import type { Seller } from './sellers';

/** What salespeople can spend on their merchants in a month, together. */
export const budgetsOf = ({ length }: readonly Seller[]) => ({
  adjust: 3000 * length,
  coupon: 5000 * length,
});

/** What has to be bought for a coupon, and what it is worth, the best first. */
const coupons = [
  { full_value: 800, sub_value: 80, name: '全场券' },
  { full_value: 500, sub_value: 45, name: '冻品券' },
  { full_value: 300, sub_value: 20, name: '粮油券' },
  { full_value: 100, sub_value: 5, name: '蔬菜券' },
];

/** What salespeople have spent from one day to another: some orders had a lower price, for others a coupon was sent. */
export function expensesOf(
  world: Parameters<typeof performanceOf>[0],
  sellers: readonly Seller[],
  from: Dayjs,
  to: Dayjs,
) {
  const { companies, orders } = performanceOf(world, sellers, from, to);
  const [first, last] = [from, to].map(day => day.format('YYYY-MM-DD'));
  const sent = companies.flatMap(company =>
    (company.coupons ?? [])
      .filter(({ date }) => date.slice(0, 10) >= first && date.slice(0, 10) <= last)
      .map(one => ({ ...one, company, isUsed: false, money: one.coupon.sub_value })),
  );
  /** One order in twelve of each kind, on every day other merchants'. */
  const isNth = (place: number) => (order: (typeof orders)[number]) =>
    (Math.floor(order.company.id / 2) * 5 + (order.id % 1000)) % 12 === place;
  const about = ({ id, company, date }: (typeof orders)[number]) => ({
    company,
    date,
    isUsed: (company.id + id) % 5 > 0,
  });
  return {
    adjust: orders
      .filter(isNth(0))
      .map(order => ({ ...about(order), money: Number((order.amount * 0.02).toFixed(2)) })),
    coupon: [
      ...sent,
      ...orders.filter(isNth(5)).flatMap(order => {
        const coupon = coupons.find(({ full_value }) => full_value <= order.amount);
        return coupon ? [{ ...about(order), coupon, money: coupon.sub_value }] : [];
      }),
    ],
  };
}
