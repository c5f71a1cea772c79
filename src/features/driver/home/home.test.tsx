import { expect, test, vi } from 'vitest';
import { driverPhone } from '#dev/driverApp';
import { drivers } from '#dev/samples/people';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { signIn } from '#dev/simulator/services/storage';

test('a tile opens its feature in a page of its own, and the counts follow the tab', async () => {
  const { phone, gateway, open } = await driverPhone();
  open('ViewMainFunction');
  await expect.element(phone.getByText('12', { exact: true })).toBeVisible();
  const counts = [{ moduleCode: 'QDZX', moduleCornerNum: 57 }];
  gateway.next({ path: 'getModuleCornerNum', answer: { ret: 1, data: counts } });
  hostSimulator.emit('HOME_TAB_EVENT', { name: 'main' });
  await expect.element(phone.getByText('57', { exact: true })).toBeVisible();

  await phone.getByText('抢单中心').click();
  await expect.element(phone.getByText('发布时间').first()).toBeVisible();
  expect(hostSimulator.state().containers).toHaveLength(2);
});

test('a driver without a signed contract is led to it, whichever tile he presses', async () => {
  const { phone, open } = await driverPhone();
  signIn(drivers[2]);
  hostSimulator.emit('CRM_BIRDGE_EVENT', { name: 'RN_RELOAD_INFO' });
  open('ViewMainFunction');
  await phone.getByText('抢单中心').click();
  await phone.getByText('申请', { exact: true }).click();
  await vi.waitFor(() =>
    expect(hostSimulator.state().containers.at(-1)).toMatchObject({
      url: expect.stringContaining('RequestCertificateComponent?userNo=D080417'),
    }),
  );
  signIn(drivers[0]);
  hostSimulator.emit('CRM_BIRDGE_EVENT', { name: 'RN_RELOAD_INFO' });
});
