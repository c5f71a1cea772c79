import dayjs from 'dayjs';
import { bankCardOperations } from '#/features/sales/earnings/bankCards/operations';
import type { Id } from '#/platform/navigation';
import config from '#config';
import { Refusal, type RequestBody, type SampleRun } from '#dev/gateway/sample';
import { caseStates, type SampleCase, taskOf } from '#dev/samples/cases';
import type { SampleSalesperson } from '#dev/samples/salespeople';
import { companyOf } from '../../merchants/merchantDetail/shared';
import { orderInfo } from '../orders/details';

/** The case with this number. */
export function caseOf({ cases }: SampleRun, id: unknown) {
  const found = cases.find(({ return_id }) => return_id === Number(id));
  if (!found) throw new Refusal('没有找到该售后单');
  return found;
}

/** The exchange or replenishment that is carried out under this number. */
export const caseOfTask = (run: SampleRun, task: unknown) =>
  caseOf(run, run.cases.find(found => taskOf(found) === task)?.return_id);

type PaidBills = Pick<SampleRun, 'paidBills'>;

/** How a case stands, now that the merchant may have paid. */
export const stateOf = ({ paidBills }: PaidBills, found: SampleCase) =>
  found.state === caseStates.toCollect && paidBills.has(taskOf(found)) ? caseStates.claimed : found.state;

const texts: Record<number, string> = {
  [caseStates.inReview]: '审核中',
  [caseStates.toClaim]: '待报销',
  [caseStates.toCollect]: '待收款',
  [caseStates.cancelled]: '已取消',
  [caseStates.rejected]: '报销被驳回',
  [caseStates.done]: '已完成',
  [caseStates.claimed]: '报销审核中',
  [caseStates.toFetch]: '待取件',
};
const doneTexts: Record<number, string | undefined> = { 2: '已退款', 4: '已赔偿' };

/** The same in words, as all pages show it. */
export function stateTextOf(run: PaidBills, found: SampleCase) {
  const state = stateOf(run, found);
  return (state === caseStates.done && doneTexts[found.business_type]) || texts[state];
}

/** Nothing more will happen to it. */
export const isOver = (run: PaidBills, found: SampleCase) =>
  [caseStates.cancelled, caseStates.done].includes(stateOf(run, found));

/** It is left to a salesperson to do something about it. */
export const isToDo = (run: PaidBills, found: SampleCase) =>
  [caseStates.toClaim, caseStates.toCollect, caseStates.rejected].includes(stateOf(run, found));

/** The addresses of a case's photos: those that were uploaded are known by their names. */
export const photosOf = ({ pictures }: SampleCase) =>
  pictures.map(picture => (picture.includes('/') ? picture : `${config.OSS.url}/${picture}`));

/** Why its claim wasn't paid, as long as nobody has sent it again. */
export const rejectionOf = (run: PaidBills, found: SampleCase) =>
  stateOf(run, found) === caseStates.rejected ? '购买凭证看不清日期，请重新上传' : undefined;

export const reasons = [
  {
    label: '质量问题',
    value: 1,
    children: [
      { label: '变质腐烂', value: 101 },
      { label: '临近保质期', value: 102 },
      { label: '包装破损', value: 103 },
    ],
  },
  {
    label: '配送问题',
    value: 2,
    children: [
      { label: '送错商品', value: 201 },
      { label: '送货太晚', value: 202 },
    ],
  },
];

export const reasonOf = (value?: Id) =>
  reasons.flatMap(({ children }) => children).find(reason => reason.value === Number(value))?.label ?? '';

export const refundWays = [
  { name: '原路退回', value: 3, isAvailable: 1 },
  { name: '优惠券', value: 1, isAvailable: 1 },
  { name: '银行卡', value: 2, isAvailable: 0 },
];

export const refundWayOf = (value?: Id) =>
  refundWays.find(way => way.value === Number(value))?.name ?? refundWays[0].name;

/** Where a salesperson gets back what he has spent: on his card, as soon as he has told it. */
export async function bankOf({ ask }: SampleRun, person: SampleSalesperson) {
  const { depositBank, accountNumber } = await ask(bankCardOperations, 'fetchUserBankCardInfo', {}, person);
  return accountNumber ? `${depositBank}（尾号${String(accountNumber).slice(-4)}）` : '尚未添加银行卡';
}

interface Application
  extends Pick<SampleCase, 'promise' | 'amount' | 'applicant' | 'claim' | 'bill'>,
    Partial<Pick<SampleCase, 'state'>> {
  quantity: Id;
  refundWay?: Id;
  resendType?: Id;
  reason?: Id;
  remark: string;
  pictures: string[];
}

/** The line of an order that a request is about. */
export function lineOf(run: SampleRun, of: RequestBody) {
  const { order_item: lines = [] } = orderInfo(run, of);
  return lines.find(({ oi_id }) => oi_id === Number(of.oi_id ?? of.order_item_id)) ?? lines[0];
}

/** The goods of that line. */
export function goodsOf(run: SampleRun, of: RequestBody): SampleCase['goods'] {
  const line = lineOf(run, of);
  const [{ price = 0, format: unit = '' } = {}] = line.ssu ?? [];
  return { name: line.sku_name ?? '', picture: line.item_pic ?? '', price: Number(price), unit };
}

/** How much of that line a case can be about: what the merchant still has, or all that may have been missing. */
export function leftOf(run: SampleRun, of: RequestBody) {
  const { oi_id, real_goods_num = 0, sku_total_num } = lineOf(run, of);
  if (Number(of.business_type) === 6) return Number(sku_total_num);
  const given = run.cases
    .filter(found => found.order_id === Number(of.order_id) && found.oi_id === oi_id)
    .filter(({ business_type, state }) => [2, 5].includes(business_type) && state !== caseStates.cancelled)
    .filter(({ return_id }) => return_id !== Number(of.return_id))
    .reduce((sum, { quantity }) => sum + quantity, 0);
  return Math.max(0, Number((Number(real_goods_num) - given).toFixed(2)));
}

export function checkQuantity(run: SampleRun, of: RequestBody, quantity: Id) {
  const left = leftOf(run, of);
  if (Number(quantity) > left) throw new Refusal(`该商品最多还可申请${left}${goodsOf(run, of).unit}`);
}

/** Files a case about a line of an order. */
export function fileCase(run: SampleRun, { business_type, ...of }: RequestBody, asked: Application) {
  checkQuantity(run, { ...of, business_type }, asked.quantity);
  const company = companyOf(run.companies, of);
  const return_id = Math.max(...run.cases.map(known => known.return_id)) + 1;
  run.cases.unshift({
    return_id,
    company,
    order_id: Number(of.order_id),
    oi_id: Number(of.oi_id),
    business_type,
    goods: goodsOf(run, of),
    quantity: Number(asked.quantity),
    refundWay: refundWayOf(asked.refundWay),
    resendType: Number(asked.resendType) || undefined,
    promise: asked.promise,
    amount: asked.amount,
    appliedAt: dayjs().format('YYYY-MM-DD HH:mm'),
    applicant: asked.applicant,
    reason: reasonOf(asked.reason),
    remark: asked.remark,
    pictures: asked.pictures,
    state: asked.state ?? (business_type < 5 ? caseStates.inReview : caseStates.toClaim),
    claim: asked.claim,
    bill: asked.bill,
  });
  return { id: return_id };
}
