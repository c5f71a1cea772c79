import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';

test('a salesperson sees on which merchants his coupons were spent on a day, also after a failure', async () => {
  const { phone, gateway, open, sent } = await salesPhone();
  gateway.next({ path: 'getExpensesConfig', status: 502 });
  open('ViewMyFundUse');
  await phone.getByText('加载失败，点击重试').click();
  await phone.getByText('优惠券', { exact: true }).click();
  await phone.getByText('金额排序').click();
  await phone.getByRole('button', { name: /^\d{4}-\d\d-\d\d$/ }).click();
  await phone.getByText('今日').click();
  await phone.getByText('完成').click();
  await expect.element(phone.getByText(/年\d\d月\d\d日/)).toBeVisible();
  expect(sent('getExpensesList').at(-1)).toMatchObject({ expenses_type: 'coupon', money_order: 'asc' });
  await phone.getByLabelText(/^查看/).first().click();
  await expect.element(phone.getByText('待领取')).toBeVisible();
});
