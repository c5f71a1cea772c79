import dayjs from 'dayjs';
import type { OrderInfo, OrderLine } from '#/features/sales/trade/orders/shared/records';
import type { SampleCompany } from '#dev/samples/companies';
import { pastMoment } from '#dev/samples/dates';
import { ordersOf } from '../../merchants/merchantDetail/orders';

type Order = ReturnType<typeof ordersOf>[number];

const statusCodes: Record<string, number | undefined> = { 配送中: 3, 待确认: 1 };

/** The order that a request names; chats and messages also name orders that are none of the merchant's. */
export const orderOf = (company: SampleCompany, id: unknown) => {
  const orders = ordersOf(company);
  return orders.find(({ order_id }) => Number(order_id) === Number(id)) ?? orders[0];
};

export const linesOf = ({ orderDetail }: Order) => orderDetail?.order_item ?? [];

/** Of the second kind of goods something was missing, the third wasn't good. */
function line(
  { sku_name, item_pic, ssu = [] }: ReturnType<typeof linesOf>[number],
  index: number,
  company: SampleCompany,
  isSent: boolean,
): OrderLine {
  const [{ price = 0, format = '', num = 1 } = {}] = ssu;
  const ordered = Number(num);
  const isShort = isSent && index === 1;
  const received = isSent ? ordered - Number(isShort) : 0;
  return {
    oi_id: company.id * 10 + index,
    ssu_id: 501 + index,
    sku_id: 301 + index,
    sku_name,
    item_pic,
    price_unit: format,
    sku_total_num: ordered,
    sku_total: ordered * Number(price),
    real_goods_num: received,
    real_goods_amount: received * Number(price),
    ssu: [{ price, format, num: ordered }],
    tags: index === 0 ? [{ name: '次日达', color: '#3072F6' }] : [],
    quality_problem_label: isSent && index === 2 ? '质量问题' : undefined,
    ...(isShort && {
      short_content: `缺货1${format}`,
      replenish_order_info: {
        status: 120,
        status_name: '补货中',
        status_desc: '司机将在今天18:00前送达',
        replenishOrderNo: `BH${company.id}01`,
        originOrderId: company.id * 1000 + 999,
        customerId: company.id,
        customerName: company.name,
        ssuName: sku_name,
        replenishmentWeight: `1${format}`,
        driverName: '王师傅',
        driverPhone: '13900012345',
        creatTime: pastMoment(dayjs(), '09:12'),
      },
    }),
  };
}

export function orderInfo(company: SampleCompany, id: unknown): OrderInfo {
  const order = orderOf(company, id);
  const { order_id, order_date, order_amount, orderDetail } = order;
  const order_status = statusCodes[orderDetail?.status ?? ''] ?? 51;
  const isPaid = order_status !== 1;
  return {
    order_id,
    order_status,
    crm_order_status: orderDetail?.crm_order_status,
    is_lock_goods: orderDetail?.is_lock_goods,
    order_item: linesOf(order).map((goods, index) => line(goods, index, company, isPaid)),
    goods_amount: order_amount,
    order_total_price: order_amount,
    pay_info: isPaid ? [{ pay_channel_name: '微信支付', pay_amount: order_amount }] : undefined,
    payment_type_status: 1,
    status: orderDetail?.status,
    company_name: company.name,
    company_id: company.id,
    showName: `${company.person} ${company.phone}`,
    address: company.address,
    payment_type: '在线支付',
    c_t: order_date,
    pay_time: isPaid ? order_date : '',
    delivery_time: '次日 06:00-09:30',
    delivery_type_name: order_status === 3 ? '隔日达' : '',
    show_supplier: isPaid ? 1 : 0,
  };
}
