/*
 * Finds the order that a request means and describes it with its lines, payment and state. The
 * modules about tracks, after-sale history and replenishment build on orderOf and lineId, so that
 * they speak of the same orders and lines. What has come, what is short and what may be complained
 * about all depend on the state from stateOf together with the age of the order.
 */
import dayjs from 'dayjs';
import type { OrderInfo, OrderLine } from '#/features/sales/trade/orders/shared/records';
import type { RequestBody, SampleRun } from '#dev/gateway/sample';
import type { SampleCompany } from '#dev/samples/companies';
import { pastMoment } from '#dev/samples/dates';
import { amountOf, ordersOf, type SampleOrder } from '#dev/samples/orders';
import { isLocked, orderStates, stateOf } from '../../merchants/merchantDetail/orders';
import { companyOf } from '../../merchants/merchantDetail/shared';

/** The order that a request names; chats and messages also name orders that are none of the merchant's. */
export const orderOf = (company: SampleCompany, id: unknown) => {
  // The number may come as text. An unknown one gives the first order, and a merchant without
  // orders gives undefined, which callers don't check for.
  const orders = ordersOf(company);
  return orders.find(order => order.id === Number(id)) ?? orders[0];
};

/** Merchants have some days to complain about what has come. */
export function complaintRefusal(company: SampleCompany, order: SampleOrder) {
  // The state comes first, so an order on its way is never called too old. Seven days still pass,
  // eight don't.
  if (stateOf(company, order) !== orderStates.done) return '订单送达后才能申请售后';
  return order.daysAgo > 7 ? '该订单已超过售后时效' : undefined;
}

/** What services know a line of an order by, beside the order. */
export const lineId = (company: SampleCompany, index: number) => company.id * 10 + index;

/** Of the second kind of goods that came today something was missing. */
function lineOf({ cases }: SampleRun, company: SampleCompany, order: SampleOrder, index: number): OrderLine {
  const { name, picture, price, unit, num } = order.lines[index];
  const oi_id = lineId(company, index);
  const hasCome = stateOf(company, order) === orderStates.done;
  const isShort = hasCome && order.daysAgo === 1 && index === 1;
  // One piece is missing from a short line: of 5 ordered 4 count as received. Before delivery it
  // is 0.
  const received = hasCome ? num - Number(isShort) : 0;
  // The order has to match too, because the line ids repeat in each order of a merchant.
  const isBad = cases.some(found => found.order_id === order.id && found.oi_id === oi_id);
  // Amounts are rounded and turned back into numbers, so 3 × 1.1 gives 3.3 without a tail. The
  // replenishment at the end exists on short lines only, and that is how the replenish records
  // find them.
  return {
    oi_id,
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
    quality_problem_label: isBad ? '质量问题' : undefined,
    ...(isShort && {
      short_content: `缺货1${unit}`,
      replenish_order_info: {
        status: 120,
        status_name: '补货中',
        status_desc: '司机将在今天18:00前送达',
        replenishOrderNo: `BH${company.id}01`,
        originOrderId: order.id,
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

/** Some merchants pay later. */
export const paysByWhiteBar = ({ id }: SampleCompany) => id % 3 === 1;

/** The order that a request is about. */
export function orderInfo(run: SampleRun, body: RequestBody): OrderInfo {
  const company = companyOf(run.companies, body);
  const order = orderOf(company, body.order_id);
  const state = stateOf(company, order);
  // An unconfirmed order counts as unpaid: it has no payment entry, an empty time of payment and
  // its suppliers hidden.
  const isPaid = state !== orderStates.unconfirmed;
  const amount = amountOf(order.lines);
  return {
    order_id: order.id,
    order_status: state.code,
    crm_order_status: state,
    is_lock_goods: isLocked(order),
    order_item: order.lines.map((_, index) => lineOf(run, company, order, index)),
    goods_amount: amount,
    order_total_price: amount,
    pay_info: isPaid
      ? [{ pay_channel_name: paysByWhiteBar(company) ? '白条' : '微信支付', pay_amount: amount }]
      : undefined,
    payment_type_status: 1,
    status: state.show_name,
    company_name: company.name,
    company_id: company.id,
    showName: `${company.person} ${company.phone}`,
    address: company.address,
    payment_type: '在线支付',
    c_t: order.date,
    pay_time: isPaid ? order.date : '',
    delivery_time: '次日送达',
    show_supplier: isPaid ? 1 : 0,
  };
}
