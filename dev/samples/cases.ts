import dayjs from 'dayjs';
import type { SampleCompany } from './companies';
import { goods } from './goods';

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
  /** What the merchant was promised in a compensation, and how he gets it. */
  promised?: { amount: number; way: string };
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

/** What a merchant gets in a compensation: what his salesperson has typed, else the price of the goods. */
export const promiseOf = ({ promised, quantity, goods: { price } }: SampleCase) =>
  promised ?? { amount: Number((quantity * price).toFixed(2)), way: '优惠券' };

/** What the merchant owes for having got more than he had asked for; below 0 what he gets back. */
export const dueOf = ({ goods: { price }, quantity }: SampleCase, got: number) =>
  Number(((got - quantity) * price).toFixed(2));

/** Every other merchant is the first salesperson's. */
const carriedOut = [caseStates.toClaim, caseStates.toCollect, caseStates.rejected, caseStates.done];

function caseOf(company: SampleCompany, index: number, business_type: number): SampleCase {
  const line = goods[index % 4];
  const state = business_type < 5 ? caseStates.inReview : carriedOut[Math.floor(index / 2) % 4];
  return {
    return_id: business_type * 1_000_000 + company.id,
    company,
    order_id: company.id * 1000 + 999 - (index % 4),
    oi_id: company.id * 10,
    business_type,
    goods: line,
    quantity: 2,
    appliedAt: dayjs()
      .subtract(1 + (index % 20), 'day')
      .format('YYYY-MM-DD 14:11'),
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

/** Of every merchant a case of each kind. Those filed later come first. */
export const sampleCases = (companies: SampleCompany[]): SampleCase[] =>
  companies
    .filter(({ isClue }) => !isClue)
    .flatMap((company, index) => [2, 4, 5, 6].map(kind => caseOf(company, index, kind)));
