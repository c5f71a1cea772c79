import { exchangeOperations } from '#/features/sales/trade/afterSales/exchange/operations';
import { type Handlers, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import { goods } from '#dev/samples/goods';
import { companyOf } from '../../merchants/merchantDetail/shared';

const [{ name, picture, unit, price }] = goods;
/** Above this quantity the merchant pays a difference, below it he gets one back. */
const ASKED = 2;

const item = {
  company_id: 800100,
  order_id: 920001,
  oi_id: 930001,
  return_id: 940000,
  business_type: 5,
  name,
  pic: picture,
  format: `2${unit} / ¥${(price * 2).toFixed(2)}`,
  reserve_format: `2${unit} / ¥${(price * 2).toFixed(2)}`,
};

export const sampleParams = {
  ViewReplenishDetail: { item },
  ViewBillDetail: { task_id: 980001, company_id: item.company_id },
  ViewCheckBill: { item, reimbursement_id: 970000, from: 'ViewServiceList' },
};

export default ({ companies }: SampleRun): Handlers => {
  let lastCase = 950000;
  return salesAnswersTo(exchangeOperations, {
    afsCreate: () => ({ return_id: ++lastCase }),
    exchangeGoodsIfPick: ({ supply_num }) =>
      supply_num > ASKED
        ? { take_delivery: true, take_delivery_memo: '换货量较大，司机将上门取回原商品' }
        : { take_delivery: false },
    getDriverBankInfo: () => ({ bank_info: '工商银行（尾号6021）' }),
    getRepInfoCrmByReturnId: ({ return_id }) => ({
      return_id,
      replenish_task_no: `HH${return_id}`,
      replenish_order_no: `BH${return_id}`,
      replenish_order_item_id: return_id + 1,
      amount_total: ASKED * price,
      receipt_flag: 1,
    }),
    getShouldPayAmount({ purchase_weight }) {
      const difference = purchase_weight - ASKED;
      return {
        amount: (Math.abs(difference) * price).toFixed(2),
        amount_status: Math.sign(difference),
      };
    },
    checkPremiumStrategy: ({ reimbursement_amount, purchase_weight }) =>
      reimbursement_amount > purchase_weight * price * 10
        ? { reply_code: 0, reply_desc: '购买金额过高，请核对后再提交' }
        : { reply_code: 1 },
    finishCommit: () => ({}),
    goodsReturnInfoNew: body => ({
      return: {
        id: body.return_id,
        apply_time_str: '2026-12-23 14:11',
        applicant_name: '李老板',
        approver_name: '赵敏',
        company_phone: companyOf(companies, body).phone,
        take_type: 1,
        payment_type_str: '原路退回',
        combine_resend_type: 2,
      },
      items: [
        {
          img: picture,
          unit_price: price,
          format: unit,
          num: 12,
          apply_reason: '变质腐烂',
          apply_num: `${ASKED}${unit}`,
          company_remark: '箱底的胡萝卜已经发软，无法使用',
        },
      ],
      replenish_info: { status: 2, ro_source_type: 1, amount: -1.8, receipt_flag: 0, amount_total: 3.6 },
      resend: { order_create_time: 1766560000, items: [{ receive_num: `1${unit}` }] },
    }),
    reimbursementDetail: body => ({
      task_info: {
        ext: {
          reimbursementId: 970000,
          reimbursementApproveStatus: 3,
          totol_price: '¥3.60',
          applyReason: '变质腐烂',
          rejectReason: '购买凭证看不清日期，请重新上传',
          scriptRemark: '商户发现变质后当天在附近菜场补买',
          picAfs: [picture],
          uT_timeformat: '2026-12-23 18:20',
        },
      },
      return: {
        id: item.return_id,
        order_id: item.order_id,
        business_type: 5,
        company_name: companyOf(companies, body).name,
      },
      items: [{ name, img: picture, order_item_id: item.oi_id, unit_price: price, format: unit, num: 2 }],
      bank_info: '工商银行（尾号6021）',
    }),
    reSubmitReimbursementOrder: () => ({}),
  });
};
