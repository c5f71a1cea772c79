import { expect, test } from 'vitest';
import { driverPhone } from '#dev/driverApp';
import { merchants } from '#dev/samples/merchants';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { guardOpen } from '#dev/testing';

test('a driver hands in the cash of a task bill and unfolds what it consists of', async () => {
  const { phone, gateway, sent, open } = await driverPhone();
  const table = [{ row: [{ name: '商户' }] }, ...merchants.map(({ name: value }) => ({ row: [{ value }] }))];
  gateway.next({ path: 'getDriverReceiveDetail', answer: { ret: 1, data: { tableList: [{ table }] } } });
  open('ViewFinancePayment');
  const pay = phone.getByText('去交款').first();
  await pay.dblClick();

  const sixthMerchant = phone.getByText(merchants[5].name, { exact: true });
  await expect.element(phone.getByText(merchants[4].name, { exact: true })).toBeVisible();
  expect(sent('payMoney')).toHaveLength(1);
  await expect.element(sixthMerchant).not.toBeInTheDocument();
  await phone.getByText('展开查看更多').click();
  await expect.element(sixthMerchant).toBeVisible();
});

test('a payment that is answered after the driver has left opens nothing', async () => {
  const { phone, gateway, open } = await driverPhone();
  open('ViewMainFunction');
  await phone.getByText('财务交款').click();
  const pay = phone.getByText('去交款').first();
  await expect.element(pay).toBeVisible();
  await guardOpen();
  gateway.next({ path: 'payMoney', delay: 300 });
  await pay.click();
  hostSimulator.back();
  await expect.element(pay).not.toBeInTheDocument();
  await new Promise(resolve => setTimeout(resolve, 600));
  await expect.element(phone.getByText('财务交款')).toBeVisible();
  expect(phone.getByText('交款明细').query()).toBeNull();
});
