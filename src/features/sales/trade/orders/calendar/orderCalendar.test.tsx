import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';

test('the calendar shows what was ordered on the chosen day of each month, never on another one', async () => {
  const { phone, gateway, sent, open } = await salesPhone();
  const dayAnswer = (name: string) => ({
    path: 'getOrderListByDay',
    answer: { ret: 1, data: { rows: [{ commodity: { name }, num: 2, unit_ssu_price: 3 }], oi_num: 1 } },
  });
  gateway.next(dayAnswer('今天的白菜'));
  open('ViewOrderCalender', { companyId: 800101, needId: '2' });
  await expect.element(phone.getByText('今天的白菜')).toBeVisible();
  expect(sent('getNeedDataBlock')).toMatchObject([{ company_id: 800101, need_id: 2 }]);

  await phone.getByText('前一月').click();
  await expect.element(phone.getByText('当前日期暂无商品信息')).toBeVisible();
  gateway.next({ ...dayAnswer('迟到的鲈鱼'), delay: 300 });
  await phone.getByText('15', { exact: true }).click();
  gateway.next({ ...dayAnswer('上月的鸡蛋'), delay: 600 });
  await phone.getByText('16', { exact: true }).click();
  await expect.element(phone.getByText('上月的鸡蛋')).toBeVisible();
  await expect.element(phone.getByText('迟到的鲈鱼')).not.toBeInTheDocument();

  const month = dayjs().subtract(1, 'month').format('YYYYMM');
  expect(sent('getOrderListByDay').map(({ date }) => date)).toEqual([
    dayjs().format('YYYYMMDD'),
    `${month}15`,
    `${month}16`,
  ]);
  expect(sent('getOrderCalendar')).toMatchObject([{ month_type: 0 }, { month_type: 1 }]);
});
