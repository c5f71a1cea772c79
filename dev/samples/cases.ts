import dayjs from 'dayjs';
import type { SampleCompany } from './companies';
import type { goods } from './goods';
import { orderAt, type SampleOrder } from './orders';
import { type Seller, sellers } from './sellers';

/** How a case stands. Those between are about exchanges and replenishments, which salespeople carry out. */
export const caseStates = {
  inReview: 0,
  toClaim: 1,
  toCollect: 2,
  cancelled: 3,
  rejected: 4,
  done: 5,
  claimed: 6,
  /** A driver shall fetch the goods. */
  toFetch: 7,
};

/** How goods come to the merchant for others, and whether a driver fetches those. */
export const resendTypes = { withoutPickUp: 1, withPickUp: 2, replenishment: 3 };

/** Above this quantity a driver fetches the old goods. */
export const LARGEST_LEFT = 2;

/** Something that was asked for after a sale, as all sales services know it. */
export interface SampleCase {
  return_id: number;
  company: SampleCompany;
  order_id: number;
  oi_id: number;
  /** 2 a return, 4 a compensation, 5 an exchange, 6 a replenishment. */
  business_type: number;
  goods: Pick<(typeof goods)[number], 'name' | 'unit' | 'price' | 'picture'>;
  quantity: number;
  /** What the driver has fetched of it, where that was less. */
  fetched?: number;
  /** Of an exchange or a replenishment: one of `resendTypes`. */
  resendType?: number;
  /** How the merchant gets his money. */
  refundWay: string;
  /** What a compensation was promised for, and its amount where it isn't the price of the goods. */
  promise?: string;
  amount?: number;
  appliedAt: string;
  /** The salesperson who has asked for it, where the merchant hasn't done so himself. */
  applicant?: string;
  reason: string;
  remark: string;
  pictures: string[];
  state: number;
  /** Whom a manager has given it to. */
  executor?: Seller;
  /** What the salesperson has bought, and spent on it. */
  claim?: { quantity: number; amount: number; at: string };
  /** The number of the merchant's bill and its amount, where it was made for several cases together. */
  bill?: { id: string; amount: number };
}

/** Bills of replenishments and exchanges are known by the case, unless it shares one. */
export const taskOf = ({ bill, return_id }: SampleCase) => bill?.id ?? `HH${return_id}`;

/** What a merchant gets for the goods. */
export const refundOf = ({ amount, quantity, fetched = quantity, goods: { price } }: SampleCase) =>
  amount ?? Number((fetched * price).toFixed(2));

/** What the merchant owes for his bill, or for having got more than he had asked for; below 0 what he gets back. */
export const dueOf = ({ bill, goods: { price }, quantity }: SampleCase, got: number) =>
  bill?.amount ?? Number(((got - quantity) * price).toFixed(2));

const { inReview, toClaim, toCollect, rejected, done, toFetch } = caseStates;

function resendTypeOf(businessType: number, quantity: number) {
  if (businessType === 6) return resendTypes.replenishment;
  return quantity > LARGEST_LEFT ? resendTypes.withPickUp : resendTypes.withoutPickUp;
}

/** The kinds of cases, and the states in which some are. */
const kinds: [businessType: number, states: number[]][] = [
  [2, [toFetch, done, inReview]],
  [4, [done, inReview]],
  [5, [toClaim, toCollect, rejected, done]],
  [6, [toClaim, toCollect, rejected, done]],
];

const later = (time: string, minutes: number) =>
  dayjs(time).add(minutes, 'minute').format('YYYY-MM-DD HH:mm');

/** An order comes on the next morning; what is wrong with it is told in the course of that day. */
export const complainedAt = ({ id, date }: SampleOrder) =>
  later(dayjs(date).add(1, 'day').format('YYYY-MM-DD 10:00'), (id * 37) % 420);

/** When somebody has looked at a case, and when its goods were to be fetched. */
export const stepsOf = ({ appliedAt }: SampleCase) => ({
  reviewed: later(appliedAt, 50),
  sent: later(appliedAt, 130),
  fetched: later(appliedAt, 1200),
});

function caseOf(company: SampleCompany, index: number, place: number): SampleCase {
  const [business_type, states] = kinds[place];
  // Every other merchant is the first salesperson's: all have cases in all states.
  const turn = Math.floor(index / 2);
  const order = orderAt(company, 4 + ((turn + (place % 2)) % 4));
  const lineIndex = (index + place) % order.lines.length;
  const line = order.lines[lineIndex];
  const state = states[(turn + 3 * (index % 2)) % states.length];
  // Two cases may be about the same line.
  const quantity = Math.min(1 + ((index + business_type * 2) % 3), Math.floor(line.num / 2));
  const isCompensation = business_type === 4;
  const appliedAt = complainedAt(order);
  const seller = sellers.find(({ position_id }) => position_id === company.positionId) ?? sellers[0];
  return {
    return_id: business_type * 1_000_000 + company.id,
    company,
    order_id: order.id,
    oi_id: company.id * 10 + lineIndex,
    business_type,
    goods: line,
    quantity,
    fetched: business_type === 2 && state === done && line.byWeight ? quantity * 0.9 : undefined,
    resendType: business_type > 4 ? resendTypeOf(business_type, quantity) : undefined,
    refundWay: isCompensation ? '优惠券' : '原路退回',
    promise: isCompensation ? '品质问题' : undefined,
    appliedAt,
    applicant: business_type === 2 ? undefined : seller.sales_name,
    reason: '变质腐烂',
    remark: '箱底的商品 已经发软，\n无法使用',
    pictures: [line.picture],
    state,
    claim:
      business_type > 4 && state !== toClaim
        ? {
            quantity: state === toCollect ? quantity + 1 : quantity,
            amount: Number((line.price * quantity * 1.1).toFixed(2)),
            at: later(appliedAt, 200),
          }
        : undefined,
  };
}

/** Of every merchant a case of each kind, about his last orders. */
export const sampleCases = (companies: SampleCompany[]): SampleCase[] =>
  companies
    .filter(({ isClue }) => !isClue)
    .flatMap((company, index) => kinds.map((_, place) => caseOf(company, index, place)));
