import dayjs from 'dayjs';
import type {
  CategoryAmount,
  OrderSummary,
} from '#/features/sales/merchants/merchantDetail/shared/orderRecords';
import type { SampleCompany } from '#dev/samples/companies';
import { pastMoment } from '#dev/samples/dates';
import { goods } from '#dev/samples/goods';

const money = (amount: number) => amount.toLocaleString('en-US', { minimumFractionDigits: 2 });

const states = [
  { show_name: '配送中', font_color: '#3072F6' },
  { show_name: '待确认', font_color: '#FF4E4E' },
];
const stateOf = (index: number) => states[index] ?? { show_name: '已完成', font_color: '#999999' };

/** A merchant's orders, the newest first. */
export const ordersOf = ({ id, todayAmount, idleDays }: SampleCompany): OrderSummary[] =>
  Array.from({ length: 4 + (id % 5) * 6 }, (_, index) => {
    const lines = goods
      .slice(index % 4, (index % 4) + 1 + ((id + index) % 4))
      .map((line, place) => ({ ...line, num: 3 + place }));
    const date = dayjs().subtract((todayAmount ? 0 : idleDays) + index * 2, 'day');
    return {
      order_id: id * 1000 + 999 - index,
      company_id: id,
      order_date: pastMoment(date, '08:30'),
      order_amount: Number(lines.reduce((sum, { price, num }) => sum + price * num, 0).toFixed(2)),
      orderDetail: {
        order_item: lines.map(({ name, picture, price, unit, num }) => ({
          sku_name: name,
          item_pic: picture,
          ssu: [{ price, format: unit, num }],
        })),
        is_lock_goods: index % 5 === 2 ? 1 : 0,
        status: stateOf(index).show_name,
        crm_order_status: stateOf(index),
        order_count: lines.reduce((sum, { num }) => sum + num, 0),
      },
    };
  });

const categories = ['蔬菜', '米面粮油', '肉禽蛋', '水产冻品', '调料干货'];

/** What he bought by category in a day (1), a week (2) or a month (3). */
export const categoryAmounts = ({ id }: SampleCompany, dateType: number): CategoryAmount[] => {
  const days = [1, 7, 30][dateType - 1] ?? 1;
  const amounts = categories.map((_, index) => (120 + ((id * (index + 3)) % 300)) * days);
  const total = amounts.reduce((sum, amount) => sum + amount, 0);
  return categories.map((class1_name, index) => ({
    class1_name,
    value: money(amounts[index]),
    diff_amount: money((((id + index) % 5) - 2) * 11 * days),
    amount_rate: Math.round((amounts[index] / total) * 100),
  }));
};
