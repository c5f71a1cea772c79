/*
 * Answers what a merchant has been invoiced for: the state of his title, his plans, and the
 * invoices and orders of a plan with their sums. Plans are not stored but worked out anew from the
 * merchant and an index, which the plan's id carries, so planOf must give the same result for the
 * same input. Lists are cut into pages while the sums beside them cover the whole plan.
 */
import dayjs from 'dayjs';
import { invoiceOperations } from '#/features/sales/trade/orders/invoices/operations';
import type { InvoiceTitle } from '#/features/sales/trade/orders/invoices/records';
import config from '#config';
import { pageOf, type RequestBody, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import { type SampleCompany, sampleCompanies } from '#dev/samples/companies';
import { daysAgo } from '#dev/samples/dates';
import { amountOf, ordersOf, type SampleOrder } from '#dev/samples/orders';
import { companyOf } from '../../merchants/merchantDetail/shared';

const page = <Item>(items: Item[], body: RequestBody) =>
  pageOf(items, { pageNum: body.page, pageSize: body.pageSize });

const ORDERS_A_PLAN = 3;
/**
 * The id of a plan is this plus its index, and planFor subtracts it again: 7003 is index 2.
 */
const FIRST_ID = 7001;
const APPLIED = 1;
const ELECTRONIC = 3;

const dayAfter = ({ date }: SampleOrder, days: number) => dayjs(date).add(days, 'day').format('YYYY-MM-DD');
const moneyOf = ({ lines }: SampleOrder) => ({ money_double: amountOf(lines).toFixed(2) });

/**
 * Adds up the texts with two decimals and rounds once more, since adding fractions leaves a tail.
 * No rows give 0 and 0.
 */
const sumOf = (rows: { money_double: string }[]) => ({
  count: rows.length,
  money: Number(rows.reduce((sum, { money_double }) => sum + Number(money_double), 0).toFixed(2)),
});

const orderRow = (order: SampleOrder) => ({
  ...moneyOf(order),
  order_id: order.id,
  delivery_date_string: dayAfter(order, 1),
  order_details: order.lines.map(({ name, price, unit, num }) => ({
    product_name: name,
    price_double: price.toFixed(2),
    product_format: unit,
    amount: num,
    total_money_double: (price * num).toFixed(2),
  })),
});

/** What a merchant has asked for invoices of: some of his orders at a time, each of which gets one. */
function planOf(company: SampleCompany, index: number) {
  // The first six orders stay without a plan. Index 0 takes positions 6 to 8, index 2 those from
  // 12 to 14; past the end the slice is short or empty.
  const first = 6 + index * ORDERS_A_PLAN;
  const orders = ordersOf(company).slice(first, first + ORDERS_A_PLAN);
  // Types take turns by three and states by five, so the 13 plans all differ in their mix. Index 2
  // is of type 2, state 6 and made out by others.
  const invoice_type = [ELECTRONIC, 1, 2][index % 3];
  const isOfOthers = index % 3 === 2;
  const status = [2, APPLIED, 6, 2, 7][index % 5];
  // A plan that is only applied for has no invoices yet. Otherwise each order gets one that bears
  // the order's id, all dated three days after the first order of the plan. With no orders the
  // callback doesn't run, so orders[0] isn't read.
  const invoices = (status === APPLIED ? [] : orders).map(order => ({
    ...moneyOf(order),
    id: order.id,
    invoice_type,
    invoice_source: isOfOthers ? 2 : 1,
    invoice_date_string: dayAfter(orders[0], 3),
    delivery_number: invoice_type === ELECTRONIC ? '' : `SF${order.id}`,
    invoice_pic_url: `${config.IMG_PREFIX}/invoice.png`,
  }));
  return { id: FIRST_ID + index, invoice_type, status, type: isOfOthers ? 3 : 2, orders, invoices };
}

/**
 * Only plans at the end can be empty, so dropping them leaves the indexes of the others alone. The
 * plan list relies on it, as it reads the first order of each.
 */
const plansOf = (company: SampleCompany) =>
  Array.from({ length: 13 }, (_, index) => planOf(company, index)).filter(({ orders }) => orders.length > 0);

export default ({ companies }: SampleRun) => {
  const planFor = (body: RequestBody) => planOf(companyOf(companies, body), Number(body.id) - FIRST_ID);
  return salesAnswersTo(invoiceOperations, {
    queryInvoiceAudit(body): InvoiceTitle | [] {
      const { id } = companyOf(companies, body);
      // By turns passed, under review, rejected and without a title.
      const status = [2, 1, 3][id % 4];
      // A remainder of 3 finds no status and means that there is no title. 800100 has passed,
      // 800102 was rejected.
      if (!status) return [];
      return {
        status,
        mail_address: id % 8 === 4 ? `m${id}@example.com` : '',
        invoice_type: 1,
        submit_time_string: daysAgo(4, 'MM-DD 10:20'),
        check_time_string: daysAgo(3, 'MM-DD 15:40'),
        check_memo: '税号与营业执照不一致',
      };
    },
    // Orders and invoices are taken out of the plan here and only their numbers and sum are sent.
    getInvoicePlanList: body => ({
      plans: page(plansOf(companyOf(companies, body)), body).map(({ orders, invoices, ...plan }) => ({
        ...plan,
        c_t_string: `${dayAfter(orders[0], 2)} 申请开票`,
        money_double: sumOf(orders.map(moneyOf)).money.toFixed(2),
        order_num: orders.length,
        invoice_num: invoices.length,
        invalid_remark: '抬头信息填写错误',
      })),
    }),
    getInvoiceList: body => ({ invoice_datas: page(planFor(body).invoices, body) }),
    getInvoiceMoney: body => sumOf(planFor(body).invoices),
    getOrderList: body => page(planFor(body).orders.map(orderRow), body),
    getOrderMoney: body => sumOf(planFor(body).orders.map(moneyOf)),
    getInvoiceExpress: () => ({
      track: {
        delivery_company: '顺达快递',
        detail: [
          { time: daysAgo(1, 'MM-DD 09:10'), scantype: '派送中', memo: '快递员正在派送，请保持电话畅通' },
          { time: daysAgo(2, 'MM-DD 16:30'), scantype: '已揽收', memo: '北京朝阳区网点已揽收' },
        ],
      },
    }),
    sendMail: body => `已发送到${body.email}`,
  });
};

const merchant = { companyId: 800100 };
/**
 * Runs on loading, so the first sample merchant needs at least three plans. The third is taken for
 * its paper invoices: electronic ones have no delivery number to track.
 */
const [{ invoices }, , letters] = plansOf(sampleCompanies()[0]);
const [letter] = letters.invoices;
export const sampleParams = {
  InvoiceList: merchant,
  InvoiceAuditMsg: { companyId: 800102 },
  InvoiceDetailList: { ...merchant, id: FIRST_ID },
  InvoiceOrderList: { ...merchant, id: FIRST_ID, type: 2 },
  InvoiceLogistics: { ...merchant, id: letter.id, deliveryNumber: letter.delivery_number },
  InvoiceDetail: { ...merchant, id: invoices[0].id, picUrl: invoices[0].invoice_pic_url },
};
