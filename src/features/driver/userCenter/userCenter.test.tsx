import { expect, test } from 'vitest';
import { emit, RELOAD_INFO } from '#/platform/events';
import { removeItem } from '#/platform/storage';
import { driverPhone } from '#dev/driverApp';
import { drivers } from '#dev/samples/people';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { signIn } from '#dev/simulator/services/storage';
import { KZStorageConstant } from './askAuthorisation';

test('the way to the star page stays when the stars can’t be loaded', async () => {
  const { phone, gateway, open } = await driverPhone();
  gateway.next({ path: 'getDriverStarInfo', answer: { ret: 0, message: '系统繁忙' } });
  open('ViewMainMine');
  await expect.element(phone.getByText('系统繁忙')).toBeVisible();
  await phone.getByLabelText('星级').click();
  await expect.element(phone.getByText(/stardetail/)).toBeVisible();
});

test('the income opens once the driver has agreed to the use of his data', async () => {
  await removeItem(KZStorageConstant.DIALOG_INCOME_SHOW);
  const { phone, open } = await driverPhone();
  open('ViewMainMine');
  await phone.getByText('我的收入').click();
  await phone.getByText('取消').click();
  expect(hostSimulator.state().containers).toHaveLength(1);
  await phone.getByText('我的收入').click();
  await phone.getByText('确定').click();
  await expect.element(phone.getByText('我的资产', { exact: true })).toBeVisible();

  // His consent is nobody else's.
  signIn({ ...drivers[0], userNo: 'D080212' });
  emit('CRM_BIRDGE_EVENT', { name: RELOAD_INFO });
  open('ViewMainMine');
  await phone.getByText('我的收入').click();
  await expect.element(phone.getByText('取消')).toBeVisible();
});
