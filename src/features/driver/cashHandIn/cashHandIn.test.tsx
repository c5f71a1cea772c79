import { expect, test } from 'vitest';
import { driverPhone } from '#dev/driverApp';
import { merchants } from '#dev/samples/merchants';

test('a driver hands in the cash of a task bill and unfolds what it consists of', async () => {
  const { phone, sent, open } = await driverPhone();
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
