/*
 * Follows the replenishment pages from list to payment and back, then checks how the list searches
 * for the records of one order. Both tests also look at the requests that the app has sent.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { salesPhone } from '#dev/salesApp';
import { pressBack } from '#dev/testing';

test('a salesperson has the merchant pay for what was bought for him', async () => {
  const { phone, sent, open } = await salesPhone();
  open('ViewReplenishRecord', { companyId: 800100, orderId: 88_000 });
  await phone.getByText('查看详情').first().click();
  await expect.element(phone.getByText('尽快联系商户，支付补货款')).toBeVisible();
  await expect.element(phone.getByText('￥9.80')).toBeVisible();
  await phone.getByText('去收款').click();
  await page.frameLocator(phone.getByTitle(/h5/)).getByText('关闭网页').click();
  await expect.element(phone.getByText('已收款')).toBeVisible();
  // The amounts are sent as texts with two decimals, and numbers in their place would not match.
  expect(sent('getReplenishCashierScan')).toMatchObject([
    { replenish_order_id: 7400, company_id: 800100, pay_amount: '1.80', order_amount: '1.80' },
  ]);
  // One press is enough to get from the details to the list, so the closed web page must not
  // remain in between.
  await pressBack();
  await expect.element(phone.getByText('补货详情')).not.toBeInTheDocument();
  await expect.element(phone.getByText('补货记录')).toBeVisible();
});

test('the records of an order are found on whatever page they are', async () => {
  const { phone, sent, open } = await salesPhone();
  open('ViewReplenishRecord', { companyId: 800100, orderId: 1 });
  await expect.element(phone.getByText('暂无补货信息')).toBeVisible();
  // Pages 1 and 2 have records, but none of this order, so a single load goes on until page 3
  // comes back empty.
  expect(sent('fetchReplenishDetailList').map(({ page: number }) => number)).toEqual([1, 2, 3]);
});
