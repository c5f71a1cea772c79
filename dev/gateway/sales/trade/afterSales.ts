/*
 * Answers the requests a salesperson makes while applying for a return or compensation, out of the
 * state held in the sample run. The queries offer the form its choices and limits; the submit
 * handlers bring differently named request fields into one shape and pass them to fileCase, which
 * checks the quantity and puts the new case at the front of run.cases. afsEdit changes a filed
 * case in place, so later queries see the edit. Beside the handlers stand ready-made parameters
 * for opening the pages, all built on one order line.
 */
import { afterSalesOperations } from '#/features/sales/trade/afterSales/operations';
import type {
  AfterSaleApplyItem,
  CompensationApplication,
  ReturnApplication,
} from '#/features/sales/trade/afterSales/records';
import { caseStates, resendTypes } from '#dev/samples/cases';
import { goods } from '#dev/samples/goods';
import type { SampleSalesperson } from '#dev/samples/salespeople';
import { type Handlers, type RequestBody, type SampleRun, salesAnswersTo } from '../../sample';
import { companyOf } from '../merchants/merchantDetail/shared';
import {
  caseOf,
  checkQuantity,
  fileCase,
  goodsOf,
  leftOf,
  reasonOf,
  reasons,
  refundWayOf,
  refundWays,
} from './afterSales/cases';
import { paysByWhiteBar } from './orders/details';

const [carrot] = goods;
const item: AfterSaleApplyItem = {
  order_id: 800100995,
  company_id: 800100,
  oi_id: 8001000,
  ssu_id: 501,
  sku_id: 301,
  sku_name: carrot.name,
  item_pic: carrot.picture,
  real_goods_num: 15,
  price_unit: carrot.unit,
  real_goods_amount: 27,
  ssu: [{ price: carrot.price }],
  tags: [{ name: '次日达', color: '#3072F6' }],
};

const formData = { order_id: item.order_id, company_id: item.company_id };

/**
 * The pages differ mainly in business_type: 4 for compensation, 5 for replenishment. A return_id
 * is added just for the pages that show a case already filed.
 */
export const sampleParams = {
  ViewApply: { companyId: item.company_id, orderId: item.order_id },
  ViewApplyType: { goodContent: item },
  ViewReturnTypeSel: { item, formData, company_id: item.company_id },
  ViewReturnApplay: { item, formData },
  ViewCompensateApply: { item: { ...item, business_type: 4 }, formData },
  ViewPromiseCompensateApply: { item: { ...item, business_type: 4 } },
  ViewReplenishGoods: { item: { ...item, business_type: 5 } },
  ViewReplenishInfo: { item: { ...item, business_type: 5, return_id: 5800100 } },
  ViewApplySuccess: { item: { ...item, business_type: 5, return_id: 5800100 }, type: '3' },
};

/**
 * Serves both as the choices in afsBeforeCreate and as the lookup in promiseCompensateSubmit, so
 * the ids must stay the same for both.
 */
const promises = [
  { id: 1, name: '晚点' },
  { id: 2, name: '品质问题' },
  { id: 3, name: '缺斤短两' },
];

/**
 * What both kinds of compensation request have in common. The pictures are kept as sent and must
 * be an array, because photosOf maps over them.
 */
const compensated = (
  { return_reason_class2_id: reason, compensate_remark: remark, imgs }: RequestBody,
  { sales_name: applicant }: SampleSalesperson,
) => ({
  applicant,
  reason,
  remark,
  pictures: imgs,
});

export default (run: SampleRun): Handlers => {
  // Files the first entry of items as the case. The line is spread after the order, so its fields
  // win, and business_type comes last so that nothing in the request replaces it. Type 2 is below
  // 5, so fileCase starts it in review.
  const fileReturn = (
    { return_reason_class2_id: reason, payment_type: refundWay, items: [line], ...order }: ReturnApplication,
    { sales_name: applicant }: SampleSalesperson,
  ) => ({
    ...fileCase(
      run,
      { ...order, ...line, business_type: 2 },
      { quantity: line.return_num, refundWay, reason, remark: line.remark, pictures: line.imgs, applicant },
    ),
    msg: '退货申请已提交',
  });
  const fileCompensation = (body: Omit<CompensationApplication, 'channel'>, person: SampleSalesperson) =>
    fileCase(
      run,
      { ...body, business_type: 4 },
      {
        ...compensated(body, person),
        quantity: body.compensate_count,
        refundWay: body.compensate_method,
        amount: Number(body.compensate_amount),
      },
    );
  return salesAnswersTo(afterSalesOperations, {
    checkIOCanAfterSale: () => ({ row: { is_over_time: 0, is_return: 1 } }),
    hasPowerAfterSale: () => ({ is_risk_bd_asf: 0, is_driver_saler: 0 }),
    getReturnReason: () => ({ reasons, is_gray: 0 }),
    getAllReturnPayment: of => ({
      return_pay_way: refundWays,
      isWhiteBarPay: paysByWhiteBar(companyOf(run.companies, of)),
    }),
    // The limit comes from leftOf, which checkQuantity also uses on filing, so form and filing
    // agree. With 15 delivered and 4 already returned, 11 are left.
    afsBeforeCreate: of => ({
      allow_return_num: leftOf(run, of),
      channel: 2,
      refund_payment_type: [
        { id: 3, name: '原路退回' },
        { id: 1, name: '优惠券' },
      ],
      compensate_promise_type: promises,
      compensate_max_ratio: 10,
      resend_type:
        Number(of.business_type) === 6
          ? [{ id: resendTypes.replenishment, name: '补货' }]
          : [
              { id: resendTypes.withoutPickUp, name: '不取货' },
              { id: resendTypes.withPickUp, name: '隔日取货' },
            ],
    }),
    getAfterSaleRule: ({ type }) => ({
      version: 3,
      contents:
        type === 'repair'
          ? '1、请先与商户确认数量，再提交申请。\n2、照片须能看清商品、问题部位和包装。\n3、提交后请在当天完成换货或补货。'
          : '1、购买凭证须能看清日期、商品和金额。\n2、购买金额不得高于平台售价的1.2倍。\n3、报销将在3个工作日内到账。',
    }),
    // The result is text with two decimals: 2 pieces at ratio 3 and a price of 1.8 give "10.80".
    // The remaining fields must identify the order line, since goodsOf looks up the price from
    // them.
    calculateRefundAmount: ({ return_num, compensate_promise_ratio, ...of }) => ({
      compensate_amount: (
        Number(return_num) *
        Number(compensate_promise_ratio) *
        goodsOf(run, of).price
      ).toFixed(2),
    }),
    returnSubmit: fileReturn,
    goodsReturnSubmit: fileReturn,
    compensateSubmit: fileCompensation,
    compensateSubmitV2: fileCompensation,
    // Carries quantity, refund way and amount under other names than fileCompensation does. An
    // unknown promise id leaves the case without a promise.
    promiseCompensateSubmit: (body, person) =>
      fileCase(
        run,
        { ...body, business_type: 4 },
        {
          ...compensated(body, person),
          quantity: body.return_num,
          refundWay: body.refund_type,
          promise: promises.find(({ id }) => id === Number(body.compensate_promise_type))?.name,
          amount: Number(body.return_amount),
        },
      ),
    afsEdit({ return_id, apply_reason, payment_type, resend_type, remark, return_num, amount, pics }) {
      const found = caseOf(run, return_id);
      // Checked before anything is written, so a refused edit leaves the case as it was. The case
      // itself serves as the request and brings its return_id, by which leftOf leaves out its own
      // quantity: with 15 delivered, 4 in this case and 3 in another, up to 12 may be asked for.
      if (return_num) checkQuantity(run, { ...found, company_id: found.company.id }, return_num);
      // These three are replaced on every edit, while the fields below keep their old value when
      // the request leaves them out.
      Object.assign(found, { remark, pictures: pics, reason: reasonOf(apply_reason) });
      if (payment_type) found.refundWay = refundWayOf(payment_type);
      if (resend_type) found.resendType = Number(resend_type);
      if (return_num) found.quantity = Number(return_num);
      if (amount) found.amount = Number(amount);
      // An edited exchange or replenishment goes back to waiting for its claim, whatever state it
      // had reached; returns and compensations keep their state.
      if (found.business_type >= 5) found.state = caseStates.toClaim;
      return { id: return_id };
    },
  });
};
