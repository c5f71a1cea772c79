import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { OrderAnalysis } from './OrderAnalysis';
import { dayLook } from './OrderCalendar';
import { trendChart } from './trendChart';

test('figures of a period that was left come to nothing, and all goods are loaded', async () => {
  const { phone, gateway, open, answered } = await salesPhone();
  open('ViewNewCategory', { companyId: 800100 });
  await expect.element(phone.getByText('品类新开')).toBeVisible();
  const analysis = new OrderAnalysis(800100);
  const goods = Array.from({ length: 25 }, (_, index) => ({ sku_id: index, sku_name: `大米${index}号` }));
  const page = (number: number) => ({
    path: 'getSkuListNew',
    answer: { ret: 1, data: { sku_list: goods.slice(number * 10, number * 10 + 10) } },
  });
  gateway.next({ ...page(0), times: 2 });
  gateway.next(page(1));
  gateway.next(page(2));
  gateway.next({ path: 'getStoreTrending', delay: 500 });
  analysis.show({ date_key: '20261222', date_type: 1 }, 1);
  analysis.show({ date_key: '20261130', date_type: 3 }, 1);
  await expect.poll(() => analysis.trending.value?.at(-1)?.date_key).toBe('20261130');
  await answered('getStoreTrending');
  expect(analysis.trending.value?.at(-1)?.date_key).toBe('20261130');
  await expect.poll(() => analysis.tabs[0].label).toMatch(/^购买\(\d+\)$/);
  await analysis.goods.more();
  await analysis.goods.more();
  await analysis.goods.more();
  expect(analysis.goods.rows).toHaveLength(25);
  expect(analysis.goods.rows[0]).toMatchObject({ title: '大米0号', desc: '购买天数：0' });
  expect(await analysis.calendarOf(1000)).toHaveProperty('current_month.calendar_value');
});

test('a chosen week and a second figure give the chart another line on an axis of its own', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewOrderAnalysis', { companyId: 800100 });
  await expect.element(phone.getByText('金额（元）')).toBeVisible();
  await phone.getByText('订单额').click();
  await phone.getByText('频次').click();
  await phone.getByText('确定').click();
  await expect.element(phone.getByText('频次（次）')).toBeVisible();
  await expect.element(phone.getByText('金额（元）')).toBeVisible();

  await phone.getByText(/^\d{4}年\d\d月\d\d日$/).click();
  await phone.getByRole('tab', { name: '周' }).click();
  await phone.getByText('确定').click();
  await expect.poll(() => sent('getStoreTrending').at(-1)).toMatchObject({ date_type: 2 });
  await expect.element(phone.getByText('频次（次）')).toBeInTheDocument();
});

test('an axis leaves room below and above its line, and days of purchase are told by their bits', () => {
  const trend = (...amounts: string[]) => amounts.map(amount => ({ date_key: '20261201', amount }));
  const axis = (...amounts: string[]) => trendChart(trend(...amounts), ['1']).yAxis;
  expect(axis('10', '150')).toMatchObject([{ min: 6, max: 165, interval: 39.75 }]);
  expect(axis('1,200.5', '1,500')).toMatchObject([{ min: 720, max: 1651 }]);
  expect(axis('0')).toMatchObject([{ min: 0, max: 0 }]);
  // Days come as numbers, too.
  expect(trendChart([{ date_key: 20261201 }], ['1']).xAxis).toMatchObject([{ data: ['12-01'] }]);

  const thisMonth = dayjs().startOf('month');
  const order = { current_month: { calendar_value: 1 }, last_month: { calendar_value: 2 ** 30 } };
  const marks = { order, join: thisMonth.unix(), range: { start: '20200101', end: '20200101' } };
  expect(dayLook(thisMonth, marks).dots).toHaveLength(2);
  expect(dayLook(thisMonth.date(2), marks).dots).toHaveLength(0);
  expect(dayLook(dayjs('2026-10-31'), marks).dots).toHaveLength(1);
  expect(dayLook(dayjs().add(1, 'day'), marks).type).toBe('gray');
});
