import dayjs from 'dayjs';
import type { SampleCompany } from './companies';
import type { goods } from './goods';
import { orderAt, type SampleOrder } from './orders';

/** How a case stands. All but the first are about exchanges and replenishments, which salespeople carry out. */
export const caseStates = {
  inReview: 0,
  toClaim: 1,
  toCollect: 2,
  cancelled: 3,
  rejected: 4,
  done: 5,
  claimed: 6,
};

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
  /** How the merchant gets his money. */
  refundWay: string;
  /** What a compensation was promised for, and its amount where it isn't the price of the goods. */
  promise?: string;
  amount?: number;
  appliedAt: string;
  /** Whether the salesperson has asked, and not the merchant. */
  isOwn?: boolean;
  reason: string;
  remark: string;
  pictures: string[];
  state: number;
  /** Whom a manager has given it to. */
  executor?: string;
  /** What the salesperson has bought, and spent on it. */
  claim?: { quantity: number; amount: number };
}

/** Bills of replenishments and exchanges are known by the case. */
export const taskOf = ({ return_id }: SampleCase) => `HH${return_id}`;

/** What a merchant gets for the goods. */
export const refundOf = ({ amount, quantity, goods: { price } }: SampleCase) =>
  amount ?? Number((quantity * price).toFixed(2));

/** What the merchant owes for having got more than he had asked for; below 0 what he gets back. */
export const dueOf = ({ goods: { price }, quantity }: SampleCase, got: number) =>
  Number(((got - quantity) * price).toFixed(2));

/** Every other merchant is the first salesperson's. */
const carriedOut = [caseStates.toClaim, caseStates.toCollect, caseStates.rejected, caseStates.done];

/** An order comes on the next morning; what is wrong with it is told in the afternoon. */
export const complainedAt = ({ date }: SampleOrder) => dayjs(date).add(1, 'day').format('YYYY-MM-DD 14:11');

function caseOf(
  company: SampleCompany,
  index: number,
  business_type: number,
  order: SampleOrder,
): SampleCase {
  const [line] = order.lines;
  const state = business_type < 5 ? caseStates.inReview : carriedOut[Math.floor(index / 2) % 4];
  const isCompensation = business_type === 4;
  return {
    return_id: business_type * 1_000_000 + company.id,
    company,
    order_id: order.id,
    oi_id: company.id * 10,
    business_type,
    goods: line,
    quantity: 2,
    refundWay: isCompensation ? '优惠券' : '原路退回',
    promise: isCompensation ? '品质问题' : undefined,
    appliedAt: complainedAt(order),
    reason: '变质腐烂',
    remark: '箱底的商品 已经发软，\n无法使用',
    pictures: [line.picture],
    state,
    claim:
      state > caseStates.toClaim
        ? { quantity: state === caseStates.toCollect ? 3 : 1, amount: line.price * 2 }
        : undefined,
  };
}

/** Of every merchant a case of each kind, about one of his last orders. */
export const sampleCases = (companies: SampleCompany[]): SampleCase[] =>
  companies
    .filter(({ isClue }) => !isClue)
    .flatMap((company, index) => {
      const order = orderAt(company, 4 + (index % 4));
      return [2, 4, 5, 6].map(kind => caseOf(company, index, kind, order));
    });
