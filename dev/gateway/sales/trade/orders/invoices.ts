import { invoiceOperations } from '#/features/sales/trade/orders/invoices/operations';
import type { InvoiceTitle } from '#/features/sales/trade/orders/invoices/records';
import config from '#config';
import { pageOf, type RequestBody, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import { daysAgo } from '#dev/samples/dates';
import { goods } from '#dev/samples/goods';
import { companyOf } from '../../merchants/merchantDetail/shared';

const page = <Item>(items: Item[], body: RequestBody) =>
  pageOf(items, { pageNum: body.page, pageSize: body.pageSize });

const plans = Array.from({ length: 13 }, (_, index) => ({
  id: 7001 + index,
  type: index % 3 === 2 ? 3 : 2,
  c_t_string: `${daysAgo(index * 9)} 申请开票`,
  invoice_type: 1 + (index % 3),
  status: [1, 2, 6, 2, 7][index % 5],
  money_double: (860 + index * 127.5).toFixed(2),
  order_num: 3,
  invoice_num: index % 5 === 0 ? 0 : 3,
  invalid_remark: '抬头信息填写错误',
}));

const invoices = [3, 1, 2].map((invoice_type, index) => ({
  id: 7101 + index,
  money_double: (320 + index * 80).toFixed(2),
  invoice_type,
  invoice_source: index === 2 ? 2 : 1,
  invoice_date_string: daysAgo(3),
  delivery_number: index === 1 ? 'SF1390001234' : '',
  invoice_pic_url: `${config.IMG_PREFIX}/invoice.png`,
}));

/** Of the last one something was paid back. */
const orders = [1, 2, 4].map((count, index) => {
  const lines = goods.slice(index, index + count).map(({ name, price, unit }, place) => ({
    product_name: name,
    price_double: price.toFixed(2),
    product_format: unit,
    amount: 2,
    total_money_double: ((place === 3 ? -2 : 2) * price).toFixed(2),
  }));
  return {
    order_id: 800100990 + index,
    delivery_date_string: daysAgo(10 + index),
    money_double: lines.reduce((sum, line) => sum + Number(line.total_money_double), 0).toFixed(2),
    order_details: lines,
  };
});
const moneyOf = (rows: { money_double: string }[]) => ({
  count: rows.length,
  money: rows.reduce((sum, { money_double }) => sum + Number(money_double), 0),
});

export default ({ companies }: SampleRun) =>
  salesAnswersTo(invoiceOperations, {
    queryInvoiceAudit(body): InvoiceTitle | [] {
      const { id } = companyOf(companies, body);
      // By turns passed, under review, rejected and without a title.
      const status = [2, 1, 3][id % 4];
      if (!status) return [];
      return {
        status,
        mail_address: id % 8 === 4 ? `m${id}@example.com` : '',
        invoice_type: 1,
        submit_time_string: daysAgo(4, 'MM-DD HH:mm'),
        check_time_string: daysAgo(3, 'MM-DD HH:mm'),
        check_memo: '税号与营业执照不一致',
      };
    },
    getInvoicePlanList: body => ({ plans: page(plans, body) }),
    getInvoiceList: body => ({ invoice_datas: page(invoices, body) }),
    getInvoiceMoney: () => moneyOf(invoices),
    getOrderList: body => page(orders, body),
    getOrderMoney: () => moneyOf(orders),
    getInvoiceExpress: () => ({
      track: {
        delivery_company: '顺达快递',
        detail: [
          { time: daysAgo(1, 'MM-DD HH:mm'), scantype: '派送中', memo: '快递员正在派送，请保持电话畅通' },
          { time: daysAgo(2, 'MM-DD HH:mm'), scantype: '已揽收', memo: '北京朝阳区网点已揽收' },
        ],
      },
    }),
    sendMail: body => `已发送到${body.email}`,
  });

const merchant = { companyId: 800100 };
export const sampleParams = {
  InvoiceList: merchant,
  InvoiceAuditMsg: { companyId: 800102 },
  InvoiceDetailList: { ...merchant, id: 7002 },
  InvoiceOrderList: { ...merchant, id: 7002, type: 2 },
  InvoiceLogistics: { ...merchant, id: 7102, deliveryNumber: 'SF1390001234' },
  InvoiceDetail: { ...merchant, id: 7101, picUrl: invoices[0].invoice_pic_url },
};
