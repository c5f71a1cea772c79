import { expect, onTestFinished, test, vi } from 'vitest';
import { driverPhone } from '#dev/driverApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';

test('a code is sent again while the camera sees it as long as it fails, and no more once it is answered', async () => {
  const { phone, gateway, sent, open } = await driverPhone();
  open('ViewCheckScan');
  gateway.next({ path: 'receiveByScanCode', answer: { ret: 0, message: '系统繁忙' } });
  await expect.element(phone.getByText('对准条码')).toBeVisible();
  const camera = setInterval(() => hostSimulator.scan('ZX00000000001'), 100);
  onTestFinished(() => clearInterval(camera));
  await vi.waitFor(() => expect(phone.getByText('收货成功', { exact: true }).query()).not.toBeNull(), 5000);
  await new Promise(resolve => setTimeout(resolve, 2500));
  expect(sent('receiveByScanCode')).toHaveLength(2);
});
