import { caseDetailOperations } from '#/features/sales/trade/afterSales/details/operations';
import type { ReturnRecord } from '#/features/sales/trade/afterSales/details/records';
import { type Handlers, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import { goods } from '#dev/samples/goods';
import { companyOf } from '../../merchants/merchantDetail/shared';

const [carrot, oil, wing] = goods;
const item = { company_id: 800100, return_id: 940001, oi_id: 93001, order_id: 920001 };
const itemDict = { name: carrot.name, pic: carrot.picture, format: '12斤 / ¥21.60' };

const approvals = [
  { status_str: '待取件', description: '司机将在明天送货时取回商品', apply_time_str: '2026-12-23 16:20' },
  { status_str: '审核通过', apply_time_str: '2026-12-23 15:02' },
  { status_str: '提交申请', description: '商户申请退货', apply_time_str: '2026-12-23 14:11' },
];
const returned = {
  img: carrot.picture,
  name: carrot.name,
  order_id: item.order_id,
  received_num: 12,
  format: carrot.unit,
  receive_amount: 21.6,
  return_id: item.return_id,
  apply_time_str: '2026-12-23 14:11',
  apply_reason: '变质腐烂',
  return_num: 12,
  price_unit: carrot.unit,
  company_remark: '箱底的胡萝卜 已经发软，\n无法使用',
  imgs: [carrot.picture, wing.picture],
  apply_amount: 21.6,
  distribute_num: 10,
};
const driver = { driver_no: 7001, driver_name: '王师傅', driver_phone: '13900012345' };
const record: ReturnRecord = {
  ...driver,
  status_text: '待取件',
  status_msg: '司机将在明天送货时取回商品，请提醒商户备好',
  user_role_str: '商户',
  real_amount: 18,
  is_siji_alter: 1,
  payment_type_str: '原路退回',
  isWhiteBarPay: true,
};

export const sampleParams = {
  ViewReturnGoodsDetail: { companyId: item.company_id, item: { ...item, business_type: 2 } },
  ViewReturnSchedule: { approvals },
  ViewDriveOrder: { returnDict: record, items: [returned] },
  ViewCompensateDetail: { item: { ...item, business_type: 11 }, itemDict },
  ViewAllOrderReturnDetail: { item: { ...item, business_type: 12 } },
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
const compensation = {
  id: 960001,
  c_t_str: '2026-12-23 14:11',
  reason_name: '送货太晚',
  remark: '早上十点才送到，耽误了中午的营业',
};

export default ({ companies }: SampleRun): Handlers =>
  salesAnswersTo(caseDetailOperations, {
    getReturnInfo(body) {
      const { id: company_id, name: company_name, phone: company_phone } = companyOf(companies, body);
      return {
        return: { ...record, company_id, company_name, company_phone },
        items: [{ ...returned, return_id: body.return_id, order_id: body.order_id ?? item.order_id }],
        packing: [
          {
            name: '周转箱',
            received_num: 1,
            distribute_num: 1,
            price_unit: '个',
            receive_amount: 15,
            real_amount: 15,
          },
        ],
        approvals,
      };
    },
    getCompensateInfo(body) {
      const { id: company_id, name: company_name, phone: company_phone } = companyOf(companies, body);
      if (Number(body.after_sale_type) === 12)
        return {
          rows: [
            {
              ...compensation,
              ...outcome,
              comp_from: 1,
              type: 1,
              total_compensate_real_amount: 25,
              order_info: {
                id: body.order_id,
                c_t_str: '2026-12-22 21:40',
                pics: [carrot.picture, oil.picture, wing.picture],
                total_compensate_real_amount: 25,
              },
            },
          ],
        };
      return {
        rows: [
          {
            ...compensation,
            comp_from: 3,
            type: 1,
            type_name: outcome.type_name,
            company_id,
            company_name,
            company_phone,
            compensate_promise_type_name: '晚点',
            item: { ...outcome, order_id: body.order_id, comp_amount: 25, amount: 25 },
          },
        ],
      };
    },
  });
