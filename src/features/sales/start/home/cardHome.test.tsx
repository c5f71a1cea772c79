import { expect, test, vi } from 'vitest';
import { sessionInfo } from '#/shell/sales/session';
import { salesPhone } from '#dev/salesApp';
import { drag, guardOpen } from '#dev/testing';
import { countDeliveries, sawDeliveries } from './cards/deliveries';

test('a salesperson chooses and orders the figures of his home page', async () => {
  const { phone, open, sent } = await salesPhone();
  open('HomePageNew');
  await phone.getByText('编辑', { exact: true }).click();
  await expect.element(phone.getByText('已选数据')).toBeVisible();
  await guardOpen();
  // Who only swipes over the figures scrolls the page.
  await drag(phone.getByText('下单额').last(), { x: 250 });
  await drag(phone.getByText('下单商户').last(), { x: -125, restMs: 400 });
  await phone.getByRole('button', { name: '新开商户' }).click();
  await phone.getByRole('button', { name: '电话拜访' }).click();
  await phone.getByText('完成', { exact: true }).dblClick();
  await vi.waitFor(() =>
    expect(sent('saveCardDiyQuota')).toMatchObject([
      { quota_data: { index_data: ['order_stores', 'order_amount', 'visits', 'average', 'calls'] } },
    ]),
  );
  await expect.element(phone.getByText('电话拜访')).toBeVisible();
});

test('all tools open from the home page, and do what the service says', async () => {
  const { phone, gateway, open } = await salesPhone();
  open('HomePageNew');
  await expect.element(phone.getByText('今日数据')).toBeVisible();
  const tool = { name: '天气', jump_type: 'ALERT', jump_content: '今天有雨' };
  const data = { index_tools: { template: 'IndexToolsBD', data: [tool] } };
  gateway.next({ path: 'coreDashBoard', answer: { ret: 1, data } });
  await phone.getByText('全部', { exact: true }).click();
  await phone.getByText('天气').click();
  await expect.element(phone.getByText('今天有雨')).toBeVisible();
});

test('new deliveries are counted from those that the same salesperson saw on the same day', async () => {
  await salesPhone();
  async function added(value: unknown) {
    const { count, added } = await countDeliveries(value);
    await sawDeliveries(count);
    return added;
  }
  expect(await added('40')).toBe(0);
  expect(await added(45)).toBe(5);
  sessionInfo.app.sales_id = 60102;
  expect(await added(50)).toBe(0);
  vi.useFakeTimers({ toFake: ['Date'] });
  vi.setSystemTime(Date.now() + 24 * 60 * 60 * 1000);
  expect(await added(60)).toBe(0);
  vi.useRealTimers();
});
