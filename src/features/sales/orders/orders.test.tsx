/*
 * Opens the order tracking page in a simulated sales app, once with a full answer and once with
 * hardly any.
 */
import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';

test('a salesperson follows an order and calls its driver', async () => {
  const { phone, sent, open } = await salesPhone();
  open('ViewOrderPath', { companyId: 800100, orderId: 77 });
  // The page itself shows the number masked; the full one appears only after 联系司机 is pressed.
  await expect.element(phone.getByText('139****2345')).toBeVisible();
  expect(sent('getOrderPath')).toMatchObject([{ company_id: 800100, order_id: 77 }]);
  await phone.getByText('联系司机').click();
  await expect.element(phone.getByText('13900012345')).toBeVisible();
  // The dialog with the number is answered before the test goes on to the map.
  hostSimulator.answerDialog('cancel');
  await phone.getByLabelText('订单轨迹地图').click();
  await expect.poll(() => document.querySelector('iframe')?.src).toContain('/gateway/sales-h5/rules');
});

test('an order without a driver or steps shows its state alone', async () => {
  const { phone, gateway, open } = await salesPhone();
  // Set before the page opens, so that its first request gets this answer, which has neither
  // `driver_info` nor `order_trace`.
  gateway.next({ path: 'getOrderPath', answer: { ret: 1, data: { tms: { status_name: '待发货' } } } });
  open('ViewOrderPath', { companyId: 800100, orderId: 77 });
  await expect.element(phone.getByText('待发货')).toBeVisible();
  await expect.element(phone.getByText('联系司机')).not.toBeInTheDocument();
});
