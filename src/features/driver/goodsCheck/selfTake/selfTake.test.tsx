import { expect, test, vi } from 'vitest';
import { shared } from '#/platform/shared';
import { driverPhone } from '#dev/driverApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';

test('a driver takes goods by himself once he has bound a channel', async () => {
  const { phone, gateway, sent, open } = await driverPhone();
  open('ViewDirectTakeSelf');
  const takes = phone.getByText('领取', { exact: true });
  const take = takes.first();
  await take.click();
  await expect.element(phone.getByText('需先扫通道码绑定通道后才可领取商品')).toBeVisible();

  await phone.getByText('扫通道码', { exact: true }).click();
  await expect.element(phone.getByText('对准条码')).toBeVisible();
  // One toast shows at a time.
  await vi.waitFor(() => expect(shared.showToast).toBe(false));
  hostSimulator.scan('TD-7');
  await expect.element(phone.getByText('绑定成功!')).toBeVisible();
  await expect.element(phone.getByText('重扫通道码')).toBeVisible();
  await vi.waitFor(() => expect(shared.showToast).toBe(false));

  gateway.next({ path: 'selfTakeConfirm', delay: 300 });
  const buttons = takes.elements() as HTMLElement[];
  // Each of these two goods is a single piece.
  for (const row of [0, 0, 4]) buttons[row].click();
  await expect.element(phone.getByText('领取成功!')).toBeVisible();
  await expect.element(phone.getByText('新鲜胡萝卜')).not.toBeInTheDocument();
  expect(sent('selfTakeConfirm')).toMatchObject([
    { lineId: 0, takeNum: 1 },
    { lineId: 4, takeNum: 1 },
  ]);
});

test('a code that binds no channel keeps the driver at the scanner', async () => {
  const { phone, gateway, sent, open } = await driverPhone();
  gateway.next({ path: 'receiveChannelCode', answer: { ret: 1, data: false } });
  open('ViewScanChannelCode', { taskbillNo: 'PS1' });
  await expect.element(phone.getByText('对准条码')).toBeVisible();
  hostSimulator.scan('4006381333931');
  await expect.element(phone.getByText('绑定失败请稍后再试')).toBeVisible();
  expect(sent('receiveChannelCode')).toMatchObject([{ taskbillNo: 'PS1', channelCode: '4006381333931' }]);
  await expect.element(phone.getByText('对准条码')).toBeVisible();
});
