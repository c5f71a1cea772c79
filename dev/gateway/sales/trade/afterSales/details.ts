import { caseDetailOperations } from '#/features/sales/trade/afterSales/details/operations';
import type { ReturnRecord } from '#/features/sales/trade/afterSales/details/records';
import { type Handlers, type RequestBody, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import { complainedAt, refundOf } from '#dev/samples/cases';
import type { SampleCompany } from '#dev/samples/companies';
import { daysAgo } from '#dev/samples/dates';
import { goods } from '#dev/samples/goods';
import { companyOf } from '../../merchants/merchantDetail/shared';
import { orderOf } from '../orders/details';
import { caseOf, photosOf } from './cases';

const [carrot] = goods;
const item = { company_id: 800100, return_id: 2800100, oi_id: 8001000, order_id: 800100995 };
const itemDict = { name: carrot.name, pic: carrot.picture, format: '15斤 / ¥27.00' };

/** When a case was looked at, on the day on which it was filed. */
const approvalsOf = (appliedAt: string) => [
  {
    status_str: '待取件',
    description: '司机将在下次送货时取回商品',
    apply_time_str: `${appliedAt.slice(0, 10)} 16:20`,
  },
  { status_str: '审核通过', apply_time_str: `${appliedAt.slice(0, 10)} 15:02` },
  { status_str: '提交申请', description: '商户申请退货', apply_time_str: appliedAt },
];
/** A driver is on his way to fetch the goods of a return, and has changed it. */
const underWay: ReturnRecord = {
  driver_no: 7001,
  driver_name: '王师傅',
  driver_phone: '13900012345',
  status_text: '待取件',
  status_msg: '司机将在下次送货时取回商品，请提醒商户备好',
  user_role_str: '商户',
  is_siji_alter: 1,
};
/** Nobody has looked yet at what a salesperson has just asked for. */
const filed = { status_text: '审核中', status_msg: '将在24小时内处理', user_role_str: '销售' };

const box = {
  name: '周转箱',
  received_num: 1,
  distribute_num: 1,
  price_unit: '个',
  receive_amount: 15,
  real_amount: 15,
};

export const sampleParams = {
  ViewReturnGoodsDetail: { companyId: item.company_id, item: { ...item, business_type: 2 } },
  ViewReturnSchedule: { approvals: approvalsOf(daysAgo(1, 'YYYY-MM-DD 14:11')) },
  ViewDriveOrder: {
    returnDict: { ...underWay, real_amount: 21.6 },
    items: [{ apply_amount: 27, distribute_num: 12, price_unit: carrot.unit }],
  },
  ViewCompensateDetail: { item: { ...item, return_id: 4800100, business_type: 11 }, itemDict },
  ViewAllOrderReturnDetail: { item: { ...item, return_id: 12800100, business_type: 12 } },
};

const coupon_info = [
  { coupon_info: { full_value: 100, sub_value: 5, name: '蔬菜券', desc: '蔬菜类商品满100元可用' } },
  { coupon_info: { full_value: 300, sub_value: 20, name: '粮油券', desc: '粮油类商品满300元可用' } },
];
const outcome = {
  status_text: '已赔偿',
  status_msg: '优惠券已发放到商户账户',
  type_name: '优惠券',
  coupon_info,
};
const merchant = ({ id, name, phone }: SampleCompany) => ({
  company_id: id,
  company_name: name,
  company_phone: phone,
});

const wholeOrder = (company: SampleCompany, { order_id, return_id }: RequestBody) => {
  const order = orderOf(company, order_id);
  return {
    ...outcome,
    id: return_id,
    c_t_str: complainedAt(order),
    reason_name: '送货太晚',
    remark: '早上十点才送到，耽误了中午的营业',
    comp_from: 1,
    type: 1,
    total_compensate_real_amount: 25,
    order_info: {
      id: order.id,
      c_t_str: order.date,
      pics: order.lines.map(({ picture }) => picture),
      total_compensate_real_amount: 25,
    },
  };
};

export default (run: SampleRun): Handlers =>
  salesAnswersTo(caseDetailOperations, {
    getReturnInfo({ return_id }) {
      const found = caseOf(run, return_id);
      const { company, goods: line, quantity } = found;
      const amount = Number((quantity * line.price).toFixed(2));
      const isNew = found.isOwn;
      return {
        return: {
          ...(isNew ? filed : underWay),
          real_amount: isNew ? amount : Number((amount * 0.9).toFixed(2)),
          payment_type_str: found.refundWay,
          isWhiteBarPay: true,
          ...merchant(company),
        },
        items: [
          {
            img: line.picture,
            name: line.name,
            order_id: found.order_id,
            received_num: quantity,
            format: line.unit,
            receive_amount: amount,
            return_id,
            apply_time_str: found.appliedAt,
            apply_reason: found.reason,
            return_num: quantity,
            price_unit: line.unit,
            company_remark: found.remark,
            imgs: photosOf(found),
            apply_amount: amount,
            distribute_num: quantity * 0.9,
          },
        ],
        packing: isNew ? [] : [box],
        approvals: isNew
          ? [{ status_str: '提交申请', apply_time_str: found.appliedAt }]
          : approvalsOf(found.appliedAt),
      };
    },
    getCompensateInfo(body) {
      if (Number(body.after_sale_type) === 12)
        return { rows: [wholeOrder(companyOf(run.companies, body), body)] };
      const found = caseOf(run, body.return_id);
      const amount = refundOf(found);
      const type_name = found.refundWay;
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
              ...(found.isOwn ? { ...filed, type_name } : outcome),
              order_id: found.order_id,
              comp_amount: amount,
              amount,
            },
          },
        ],
      };
    },
  });
