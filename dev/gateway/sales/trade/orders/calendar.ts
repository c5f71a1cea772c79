import dayjs from 'dayjs';
import { orderCalendarOperations } from '#/features/sales/trade/orders/calendar/operations';
import { type RequestBody, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import { goods } from '#dev/samples/goods';
import { needs } from '../../merchants/merchantDetail/needs';
import { ordersOf } from '../../merchants/merchantDetail/orders';
import { companyOf } from '../../merchants/merchantDetail/shared';
import { linesOf } from './details';

export default ({ companies }: SampleRun) => {
  /** What a merchant ordered of a category on the days that begin so; 0 stands for all goods. */
  const ordered = (body: RequestBody, days: string) =>
    ordersOf(companyOf(companies, body))
      .filter(({ order_date }) => dayjs(order_date).format('YYYYMMDD').startsWith(days))
      .map(order => ({
        date: dayjs(order.order_date),
        lines: linesOf(order).filter(({ sku_name }) => {
          const place = goods.findIndex(({ name }) => name === sku_name);
          return !Number(body.need_id) || place % needs.length === Number(body.need_id) - 1;
        }),
      }))
      .filter(({ lines }) => lines.length > 0);

  return salesAnswersTo(orderCalendarOperations, {
    getNeedList: () => ({
      need_list: [{ id: 0, name: '全部' }, ...needs.map(({ id, name }) => ({ id, name }))],
    }),
    getNeedDataBlock(body) {
      const need = needs.find(({ id }) => id === Number(body.need_id));
      const { todayAmount, ...company } = companyOf(companies, body);
      const idleDays = todayAmount ? 0 : company.idleDays;
      return {
        is_owner: need?.is_owner ?? 0,
        owner_info: need?.owner_info ?? {},
        tips: idleDays > 3 ? [{ tip: `该商户已${idleDays}天未下单，请尽快联系` }] : [],
        order_describe: {
          today_order_amount: need?.today_order_amount ?? `￥${todayAmount}`,
          last_30_days_pct: '￥268',
          last_30_days_frequency: 12,
          no_order_day: idleDays,
        },
      };
    },
    getOrderListByDay(body) {
      const rows = ordered(body, body.date)
        .flatMap(({ lines }) => lines)
        .map(({ sku_name, item_pic, ssu = [] }) => ({
          commodity: { name: sku_name, format: ssu[0]?.format, pic: item_pic },
          unit_ssu_price: ssu[0]?.price,
          num: 2,
        }));
      const sum = rows.reduce((total, { unit_ssu_price, num }) => total + Number(unit_ssu_price) * num, 0);
      return { rows, orders_money: sum.toFixed(2), oi_num: rows.length };
    },
    getOrderCalendar(body) {
      const month = dayjs().subtract(Number(body.month_type), 'month').format('YYYYMM');
      const days = ordered(body, month).map(({ date, lines }) => [
        date.date(),
        {
          is_frequency_threshold: lines.length > 2 ? 1 : 0,
          is_display_sku_count: lines.length > 1 ? 1 : 0,
          sku_count: lines.length,
        },
      ]);
      return { rows: days.length > 0 ? Object.fromEntries(days) : [] };
    },
  });
};

export const sampleParams = { ViewOrderCalender: { companyId: 800101 } };
