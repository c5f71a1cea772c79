import dayjs from 'dayjs';
import type { OrderInfo, OrderLine } from '#/features/sales/trade/orders/shared/records';
import type { SampleCompany } from '#dev/samples/companies';
import { pastMoment } from '#dev/samples/dates';
import { amountOf, ordersOf, type SampleOrder } from '#dev/samples/orders';
import { isLocked, stateOf } from '../../merchants/merchantDetail/orders';

const statusCodes: Record<string, number | undefined> = { 配送中: 3, 待确认: 1 };

/** The order that a request names; chats and messages also name orders that are none of the merchant's. */
export const orderOf = (company: SampleCompany, id: unknown) => {
  const orders = ordersOf(company);
  return orders.find(order => order.id === Number(id)) ?? orders[0];
};

/** Of the second kind of goods something was missing, the third wasn't good. */
function line(
  { name, picture, price, unit, num }: SampleOrder['lines'][number],
  index: number,
  company: SampleCompany,
  isSent: boolean,
): OrderLine {
  const isShort = isSent && index === 1;
  const received = isSent ? num - Number(isShort) : 0;
  return {
    oi_id: company.id * 10 + index,
    ssu_id: 501 + index,
    sku_id: 301 + index,
    sku_name: name,
    item_pic: picture,
    price_unit: unit,
    sku_total_num: num,
    sku_total: Number((num * price).toFixed(2)),
    real_goods_num: received,
    real_goods_amount: Number((received * price).toFixed(2)),
    ssu: [{ price, format: unit, num }],
    tags: index === 0 ? [{ name: '次日达', color: '#3072F6' }] : [],
    quality_problem_label: isSent && index === 2 ? '质量问题' : undefined,
    ...(isShort && {
      short_content: `缺货1${unit}`,
      replenish_order_info: {
        status: 120,
        status_name: '补货中',
        status_desc: '司机将在今天18:00前送达',
        replenishOrderNo: `BH${company.id}01`,
        originOrderId: company.id * 1000 + 999,
        customerId: company.id,
        customerName: company.name,
        ssuName: name,
        replenishmentWeight: `1${unit}`,
        driverName: '王师傅',
        driverPhone: '13900012345',
        creatTime: pastMoment(dayjs(), '09:12'),
      },
    }),
  };
}

export function orderInfo(company: SampleCompany, id: unknown): OrderInfo {
  const order = orderOf(company, id);
  const state = stateOf(order);
  const order_status = statusCodes[state.show_name] ?? 51;
  const isPaid = order_status !== 1;
  const amount = amountOf(order.lines);
  return {
    order_id: order.id,
    order_status,
    crm_order_status: state,
    is_lock_goods: isLocked(order),
    order_item: order.lines.map((goods, index) => line(goods, index, company, isPaid)),
    goods_amount: amount,
    order_total_price: amount,
    pay_info: isPaid ? [{ pay_channel_name: '微信支付', pay_amount: amount }] : undefined,
    payment_type_status: 1,
    status: state.show_name,
    company_name: company.name,
    company_id: company.id,
    showName: `${company.person} ${company.phone}`,
    address: company.address,
    payment_type: '在线支付',
    c_t: order.date,
    pay_time: isPaid ? order.date : '',
    delivery_time: '次日 06:00-09:30',
    delivery_type_name: order_status === 3 ? '隔日达' : '',
    show_supplier: isPaid ? 1 : 0,
  };
}
