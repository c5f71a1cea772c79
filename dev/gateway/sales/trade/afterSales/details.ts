/*
 * Turns stored after-sales cases into the records that the detail pages for returns and
 * compensations read. Each request finds its case by number and derives texts, amounts and steps
 * from the case's state, with paid bills taken into account for the status text. Compensation for
 * a whole order is the exception: it is put together from the order and needs no case. The same
 * builders also run once while the module loads, to prepare page parameters from sample cases.
 */
import { caseDetailOperations } from '#/features/sales/trade/afterSales/details/operations';
import type { ReturnInfo } from '#/features/sales/trade/afterSales/details/records';
import { type Handlers, type RequestBody, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import {
  caseStates,
  complainedAt,
  refundOf,
  type SampleCase,
  sampleCases,
  stepsOf,
} from '#dev/samples/cases';
import { type SampleCompany, sampleCompanies } from '#dev/samples/companies';
import { companyOf } from '../../merchants/merchantDetail/shared';
import { lineOf, ORDER_COMPENSATED } from '../orders/afterSales';
import { orderOf, paysByWhiteBar } from '../orders/details';
import { caseOf, photosOf, stateTextOf } from './cases';

/** How far the return of some goods has come, the latest step first. */
function approvalsOf(found: SampleCase) {
  // The list is built from the newest step down, so later steps go in front. A case in review has
  // one entry, one waiting to be fetched has three and a finished one has four.
  const { reviewed, sent, fetched } = stepsOf(found);
  const isReviewed = found.state !== caseStates.inReview;
  return [
    ...(found.state === caseStates.done ? [{ status_str: '已退款', apply_time_str: fetched }] : []),
    ...(isReviewed
      ? [
          { status_str: '待取件', description: '司机将在下次送货时取回商品', apply_time_str: sent },
          { status_str: '审核通过', apply_time_str: reviewed },
        ]
      : []),
    { status_str: '提交申请', description: '申请退货', apply_time_str: found.appliedAt },
  ];
}

const driver = { driver_no: 7001, driver_name: '王师傅', driver_phone: '13900012345' };

/** What the state of a case means for the merchant. */
const notes: Record<number, string | undefined> = {
  [caseStates.inReview]: '将在24小时内处理',
  [caseStates.toFetch]: '司机将在下次送货时取回商品，请提醒商户备好',
};

/** Boxes are lent, and nothing is paid for them. */
const box = {
  name: '周转箱',
  received_num: 1,
  distribute_num: 1,
  price_unit: '个',
  receive_amount: 0,
  real_amount: 0,
};

const couponOf = (sub_value: number) => ({
  coupon_info: { full_value: sub_value, sub_value, name: '售后补偿券', desc: '所有商品可用' },
});

/**
 * Asks for paidBills alone rather than a full run, which lets the page parameters below be built
 * while the module loads.
 */
function returnInfo(run: Pick<SampleRun, 'paidBills'>, found: SampleCase): ReturnInfo {
  // Without a recorded fetched quantity, the driver is taken to have fetched all that was asked
  // for, and is_siji_alter stays 0. With 5 asked for and 4 fetched it becomes 1, and
  // distribute_num shows 4.
  const { company, goods: line, quantity, fetched = quantity, state, applicant } = found;
  // Rounded to cents because the product can carry floating-point remainders: 3 × 1.1 would
  // otherwise show as 3.3000000000000003. It covers the quantity asked for; what is really
  // refunded comes from refundOf.
  const apply_amount = Number((quantity * line.price).toFixed(2));
  // While the case is in review, the driver's fields are absent, as spreading false adds nothing,
  // and the packing list is empty.
  return {
    return: {
      ...(state !== caseStates.inReview && driver),
      status_text: stateTextOf(run, found),
      status_msg: notes[state] ?? '退款已到账',
      user_role_str: applicant ? '销售' : '商户',
      is_siji_alter: fetched === quantity ? 0 : 1,
      real_amount: refundOf(found),
      payment_type_str: found.refundWay,
      isWhiteBarPay: paysByWhiteBar(company),
      ...merchant(company),
    },
    items: [
      {
        img: line.picture,
        name: line.name,
        order_id: found.order_id,
        received_num: quantity,
        format: line.unit,
        receive_amount: apply_amount,
        return_id: found.return_id,
        apply_time_str: found.appliedAt,
        apply_reason: found.reason,
        return_num: quantity,
        price_unit: line.unit,
        company_remark: found.remark,
        imgs: photosOf(found),
        apply_amount,
        distribute_num: fetched,
      },
    ],
    packing: state === caseStates.inReview ? [] : [box],
    approvals: approvalsOf(found),
  };
}

/**
 * Has to be defined above the call of returnInfo at the end of the module, which already uses it
 * during loading.
 */
const merchant = ({ id, name, phone }: SampleCompany) => ({
  company_id: id,
  company_name: name,
  company_phone: phone,
});

/**
 * The amount and the texts are fixed, while the order supplies its number, date and pictures.
 * return_id is merely handed back, so it need not belong to a filed case.
 */
const wholeOrder = (company: SampleCompany, { order_id, return_id }: RequestBody) => {
  const order = orderOf(company, order_id);
  const amount = 25;
  return {
    status_text: ORDER_COMPENSATED,
    status_msg: '优惠券已发放到商户账户',
    type_name: '优惠券',
    coupon_info: [couponOf(amount)],
    id: return_id,
    c_t_str: complainedAt(order),
    reason_name: '送货太晚',
    remark: '早上十点才送到，耽误了中午的营业',
    comp_from: 1,
    type: 1,
    total_compensate_real_amount: amount,
    order_info: {
      id: order.id,
      c_t_str: order.date,
      pics: order.lines.map(({ picture }) => picture),
      total_compensate_real_amount: amount,
    },
  };
};

export default (run: SampleRun): Handlers =>
  salesAnswersTo(caseDetailOperations, {
    getReturnInfo: ({ return_id }) => returnInfo(run, caseOf(run, return_id)),
    getCompensateInfo(body) {
      // Has to come before caseOf, which refuses any number that is not among the run's cases.
      if (Number(body.after_sale_type) === 12)
        return { rows: [wholeOrder(companyOf(run.companies, body), body)] };
      const found = caseOf(run, body.return_id);
      const amount = refundOf(found);
      const type_name = found.refundWay;
      // The coupon is listed once the case is done; until then the list is empty, though the
      // amounts are already filled in.
      return {
        rows: [
          {
            id: found.return_id,
            c_t_str: found.appliedAt,
            reason_name: found.reason,
            remark: found.remark,
            comp_from: 3,
            type: 1,
            type_name,
            ...merchant(found.company),
            compensate_promise_type_name: found.promise,
            item: {
              status_text: stateTextOf(run, found),
              status_msg: notes[found.state] ?? '已发放到商户账户',
              type_name,
              coupon_info: found.state === caseStates.done ? [couponOf(amount)] : [],
              order_id: found.order_id,
              comp_amount: amount,
              amount,
            },
          },
        ],
      };
    },
  });

const samples = sampleCases(sampleCompanies());
/**
 * Taken by position: the first sample opens the return pages and the second the compensation page,
 * so a new order in sampleCases changes what they show.
 */
const [returned, compensated] = samples.map(lineOf);
/**
 * Prefers a case with a fetched quantity, so that the driver's page has one to show, and falls
 * back to the first sample.
 */
const changed = samples.find(({ fetched }) => fetched) ?? samples[0];
/**
 * With an empty set no bill counts as paid, so the status text follows the stored state.
 */
const { return: returnDict = {}, items = [] } = returnInfo({ paidBills: new Set<string>() }, changed);

export const sampleParams = {
  ViewReturnGoodsDetail: { companyId: returned.company_id, item: returned },
  ViewReturnSchedule: { approvals: approvalsOf(samples[0]) },
  ViewDriveOrder: { returnDict, items },
  ViewCompensateDetail: { item: { ...compensated, business_type: 11 }, itemDict: compensated },
  ViewAllOrderReturnDetail: {
    item: { ...returned, return_id: 12_000_000 + returned.company_id, business_type: 12 },
  },
};
