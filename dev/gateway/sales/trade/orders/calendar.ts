/*
 * Answers the calendar of a merchant's orders: the categories, the figures of one category, the
 * goods of a day and the marks of a month. The three answers about orders share one path: ordered
 * keeps the lines of the chosen category, drops orders left empty, and picks days by the start of
 * their date. Nothing is stored between requests.
 */
import dayjs from 'dayjs';
import { orderCalendarOperations } from '#/features/sales/trade/orders/calendar/operations';
import { type RequestBody, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import { amountOf, ordersOf, type SampleOrder } from '#dev/samples/orders';
import { needs, needsOf } from '../../merchants/merchantDetail/needs';
import { companyOf } from '../../merchants/merchantDetail/shared';

/**
 * With the number of orders as parts this is the average: orders of 30 and 50 in 2 parts give
 * ￥40.00.
 */
const moneyOf = (orders: Pick<SampleOrder, 'lines'>[], parts = 1) =>
  `￥${(amountOf(orders.flatMap(({ lines }) => lines)) / parts).toFixed(2)}`;

export default ({ companies }: SampleRun) => {
  const nameOf = (need: unknown) => needs.find(({ id }) => id === Number(need))?.name;
  /** What a merchant ordered of a category on the days that begin so; 0 stands for all goods. */
  const ordered = (body: RequestBody, days = '') => {
    // No name, as for 0 or an unknown id, means no filtering by category. The days are a prefix of
    // YYYYMMDD: 202405 takes all of May, 20240507 one day, and the empty default every day.
    const category = nameOf(body.need_id);
    return ordersOf(companyOf(companies, body))
      .map(({ date, daysAgo, lines }) => ({
        date: dayjs(date),
        daysAgo,
        lines: lines.filter(line => !category || line.category === category),
      }))
      .filter(({ date, lines }) => lines.length > 0 && date.format('YYYYMMDD').startsWith(days));
  };

  return salesAnswersTo(orderCalendarOperations, {
    getNeedList: () => ({
      need_list: [{ id: 0, name: '全部' }, ...needs.map(({ id, name }) => ({ id, name }))],
    }),
    getNeedDataBlock(body, { sales_name }) {
      const company = companyOf(companies, body);
      // The entry for all goods is not among the needs, so there the owner falls back on 0 and an
      // empty object.
      const need = needsOf(company, sales_name).find(({ id }) => id === Number(body.need_id));
      const { idleDays } = company;
      const orders = ordered(body);
      // Only orders with goods of the category count here, whereas idleDays is the merchant's own
      // figure. Without recent orders the divisor of 1 below avoids 0 / 0, which would show as
      // NaN.
      const recent = orders.filter(({ daysAgo }) => daysAgo <= 30);
      return {
        is_owner: need?.is_owner ?? 0,
        owner_info: need?.owner_info ?? {},
        tips: idleDays > 3 ? [{ tip: `该商户已${idleDays}天未下单，请尽快联系` }] : [],
        order_describe: {
          today_order_amount: moneyOf(orders.filter(({ daysAgo }) => daysAgo === 0)),
          last_30_days_pct: moneyOf(recent, recent.length || 1),
          last_30_days_frequency: recent.length,
          no_order_day: orders[0]?.daysAgo,
        },
      };
    },
    getOrderListByDay(body) {
      const lines = ordered(body, body.date).flatMap(order => order.lines);
      return {
        rows: lines.map(({ name, picture, price, unit, num }) => ({
          commodity: { name, format: unit, pic: picture },
          unit_ssu_price: price,
          num,
        })),
        orders_money: amountOf(lines).toFixed(2),
        oi_num: lines.length,
      };
    },
    getOrderCalendar(body) {
      // 0 is this month and 1 the one before. dayjs stops at the end of a shorter month, so a
      // month before 31 March still falls in February.
      const month = dayjs().subtract(Number(body.month_type), 'month').format('YYYYMM');
      // Keyed by the day of the month; of two orders on one day the later in the list wins. Two
      // kinds of goods show their count, three also pass the threshold.
      const days = ordered(body, month).map(({ date, lines }) => [
        date.date(),
        {
          is_frequency_threshold: lines.length > 2 ? 1 : 0,
          is_display_sku_count: lines.length > 1 ? 1 : 0,
          sku_count: lines.length,
        },
      ]);
      // A month without orders gives an empty array instead of an object, so readers must expect
      // both.
      return { rows: days.length > 0 ? Object.fromEntries(days) : [] };
    },
  });
};

export const sampleParams = { ViewOrderCalender: { companyId: 800101 } };
