/*
 * Drives the trading trend page and the SKU calendar page in a simulated sales app, and checks
 * both the text on screen and the requests that were sent.
 */
import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { pressBack } from '#dev/testing';

const companyId = 800100;

test('shares are compared with the period that they belong to, and the trend opens large', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewTradingTrend', { companyId });
  await phone.getByLabelText('说明').first().click();
  await expect.element(phone.getByText('高于7天前占比')).toBeVisible();
  await phone.getByText('近30天').click();
  // Waits for the figures of the new period, so that the check on the old wording below doesn't
  // run against the page as it was.
  await expect.element(phone.getByText('19,933')).toBeVisible();
  await expect.element(phone.getByText('高于7天前占比')).not.toBeInTheDocument();
  await phone.getByLabelText('说明').first().click();
  await expect.element(phone.getByText('高于31天前占比')).toBeVisible();

  await phone.getByLabelText('查看订单趋势').click();
  await phone.getByText('月对比').click();
  // The whole history is compared: two requests of type 1 come first, and choosing 月对比 adds one of
  // type 3.
  await expect.poll(() => sent('getOrderTrend').map(({ filter_type }) => filter_type)).toEqual([1, 1, 3]);
  await pressBack();
  await expect.element(phone.getByText('月对比')).not.toBeInTheDocument();
});

test('the calendar tells of the chosen goods, and of none in a group without any', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewSKUTrender', { companyId });
  await phone.getByText('一级大豆油').click();
  const asked = () => sent('getSkuCalendarList').map(({ sku_ids }) => sku_ids);
  await expect.poll(asked).toEqual([[1000], [1001]]);
  await phone.getByText('本月购买SKU').click();
  await phone.getByText('本月新增SKU').click();
  await expect.element(phone.getByText('暂无购买sku记录')).toBeVisible();
  // Still the two requests from before: a group without goods shows its empty text and asks for no
  // calendar.
  expect(asked()).toHaveLength(2);
});
