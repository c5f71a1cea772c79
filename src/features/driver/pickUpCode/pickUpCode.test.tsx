import { expect, test, vi } from 'vitest';
import { driverPhone } from '#dev/driverApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';

test('a driver who has the code enters it, also when the merchant can’t be loaded', async () => {
  const { phone, gateway, sent, open } = await driverPhone();
  gateway.next({ path: 'getAdditionTaskDetailList', status: 502 });
  open('ViewPickUpNo', { sampleTask: 'pickUpCode', taskbillNo: 'PS3' });
  await phone.getByPlaceholder('联系商户获取后输入').fill('8888');
  await phone.getByText('确认', { exact: true }).click();
  await vi.waitFor(() => expect(hostSimulator.state().containers).toHaveLength(0));
  const [{ commitFormBody }] = sent('additionTaskSubmit');
  expect(JSON.parse(commitFormBody)).toEqual({ deliveryCode: '8888', business: {} });
});

test('the merchant loads while his code is typed; who sends it waits for him, and can give up nothing meanwhile', async () => {
  const { phone, gateway, sent, open } = await driverPhone();
  gateway.next({ path: 'getAdditionTaskDetailList', delay: 1200 });
  open('ViewPickUpNo', { sampleTask: 'pickUpCode', taskbillNo: 'PS3' });
  const field = phone.getByPlaceholder('联系商户获取后输入');
  await field.fill('8888');
  // An indicator would be there by now, and would take the keyboard away.
  await new Promise(resolve => setTimeout(resolve, 500));
  expect(hostSimulator.state().loading).toBeNull();
  await phone.getByText('确认', { exact: true }).click();
  await vi.waitFor(() => expect(hostSimulator.state().loading).not.toBeNull());
  expect(sent('additionTaskSubmit')).toEqual([]);
  await vi.waitFor(() => expect(sent('additionTaskSubmit')).toHaveLength(1));
});
