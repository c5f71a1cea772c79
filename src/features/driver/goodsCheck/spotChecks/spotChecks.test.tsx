import { expect, test, vi } from 'vitest';
import { driverPhone } from '#dev/driverApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { pressBack } from '#dev/testing';

const field = '请输入实际重量(含容器)';

test('a spot check asks for a weight and takes it', async () => {
  const { phone, sent, open } = await driverPhone();
  open('ViewInspection', { checkWeight: '1' });
  await phone.getByText('输入编码').click();
  await phone.getByPlaceholder('请输入编码').last().fill('CJ00000000002');
  await phone.getByText('确认').click();
  await phone.getByText('确定').click();
  await phone.getByText('去称重').click();
  await expect.element(phone.getByText('发运重量36.5(含容器)')).toBeVisible();
  await phone.getByPlaceholder(field).fill('35.8');
  await phone.getByText('提交').click();
  await expect.element(phone.getByText('编码：CJ00000000002，实重35.8斤')).toBeVisible();
  expect(sent('receiveByScanCode')).toMatchObject([
    { codeStr: 'CJ00000000002', checkWeight: 0 },
    { codeStr: 'CJ00000000002', checkWeight: '35.8' },
  ]);
});

test('a refusal that offers a way on shows it; any other one is felt', async () => {
  const { phone, gateway, open } = await driverPhone();
  open('ViewInspection');
  const typeCode = async () => {
    await phone.getByText('输入编码').click();
    await phone.getByPlaceholder('请输入编码').last().fill('CJ1');
    await phone.getByText('确认').click();
    await phone.getByText('确定').click();
  };
  const alertButtons = [{ name: '知道了', actionType: 'cancel' }];
  const refusal = { ret: 0, message: '', responseType: 1, alertMessage: '不在本线路', alertButtons };
  gateway.next({ path: 'receiveByScanCode', answer: refusal });
  await typeCode();
  await expect.element(phone.getByText('不在本线路')).toBeVisible();
  await phone.getByText('知道了').click();
  const before = hostSimulator.calls('vibrate').length;
  await typeCode();
  await vi.waitFor(() =>
    expect(hostSimulator.calls('vibrate').slice(before)).toMatchObject([{ args: ['failure'] }]),
  );
});

test('a scanned code is sent again, quietly, when the driver comes back from what it asked for', async () => {
  const { phone, sent, open } = await driverPhone();
  open('ViewInspectionScan');
  await expect.element(phone.getByText('已抽检包裹缺货量')).toBeVisible();
  hostSimulator.scan('CJ00000000003');
  await expect.element(phone.getByText('去清点')).toBeVisible();
  expect(hostSimulator.scan('CJ00000000003'), 'scanned under the question').toBe(false);
  await phone.getByText('去清点').click();
  await phone.getByText('收货', { exact: true }).first().click();
  await expect.element(phone.getByText('实收6箱')).toBeVisible();
  const before = hostSimulator.calls('vibrate').length;
  await pressBack();
  await expect.element(phone.getByText('CJ00000000003')).toBeVisible();
  expect(hostSimulator.calls('vibrate')).toHaveLength(before);

  // After a look at another app he goes on with the next parcel.
  await hostSimulator.background(0);
  // The camera sees the code until it is taken: not within two seconds after the one before.
  await vi.waitFor(() => {
    hostSimulator.scan('CJ00000000004');
    expect(phone.getByText('CJ00000000004').query()).not.toBeNull();
  });
  expect(hostSimulator.calls('vibrate')).toHaveLength(before + 1);
  const codes = ['CJ00000000003', 'CJ00000000003', 'CJ00000000004'];
  expect(sent('receiveByScanCode').map(({ codeStr }) => codeStr)).toEqual(codes);
});

test('goods are received in part, reported short with the number shown, and all at once unless a check is due', async () => {
  const { phone, gateway, sent, open } = await driverPhone();
  open('ViewInspectionGoodList', { waybillNos: 'CJ00000000001' });
  await phone.getByText('部分收货').first().click();
  await phone.getByRole('textbox').fill('2.5');
  await phone.getByText('确定').click();
  await expect.element(phone.getByText('实收2.5斤')).toBeVisible();
  expect(sent('receivePartGoods')).toMatchObject([{ checkNum: 2.5, itemType: 0, checkType: 0 }]);

  await phone.getByText('报缺').first().click();
  await expect.element(phone.getByText('请输入缺少的数量')).toBeVisible();
  await phone.getByRole('textbox').fill('3');
  await phone.getByText('确定').click();
  await expect.element(phone.getByText(/^缺少数量：3\s请确认报缺数量/)).toBeVisible();
  await phone.getByText('确定').last().click();
  await expect.element(phone.getByText('缺3袋')).toBeVisible();

  const alertResponse = { alertMessage: '请先称重', alertButtons: [{ name: '好的', actionType: 'cancel' }] };
  gateway.next({ path: 'receiveByScanCode', answer: { ret: 1, data: { responseType: 1, alertResponse } } });
  const receiveAll = async () => {
    await phone.getByText('全部收货', { exact: true }).click();
    await phone.getByText('确定').last().click();
  };
  await receiveAll();
  await phone.getByText('好的').click();
  await expect.element(phone.getByText('请先称重')).not.toBeInTheDocument();
  gateway.next({ path: 'receiveByScanCode', answer: { ret: 1, data: { responseType: 2, success: 0 } } });
  await receiveAll();
  await vi.waitFor(() => expect(hostSimulator.state().toast?.msg).toBe('全部收货失败'));
  await receiveAll();
  await vi.waitFor(() => expect(hostSimulator.state().containers).toHaveLength(0));
});
