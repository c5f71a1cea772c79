/*
 * Drives the green-channel pages through the simulated phone, pressing what a driver would press,
 * and then checks the requests that were recorded. The first test goes on from the list of
 * differences to the hand-over page, so its steps depend on each other: the goods received in the
 * middle are those handed over at the end. The second test submits a report too early, fills in
 * what is asked for and submits again.
 */
import { expect, test, vi } from 'vitest';
import { driverPhone } from '#dev/driverApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';

test('a difference is withdrawn with a reason, or its goods are received and handed over', async () => {
  const { phone, gateway, sent, open } = await driverPhone();
  open('ViewGreenChannelSubmitList');
  await phone.getByText('撤销差异').first().click();
  await phone.getByText('完成', { exact: true }).click();
  await expect.element(phone.getByText('LT1000')).not.toBeInTheDocument();
  // No reason is picked in the test, so this is the one that the picker already holds when it is
  // finished. Matching a whole array also demands that there was just one request.
  expect(sent('diffCancel')).toMatchObject([{ diffId: 0, driverCancelReason: '301商品已找到' }]);

  await phone.getByText('确认收货').first().click();
  await phone.getByText('已收到').click();
  await vi.waitFor(() => expect(sent('confirmReceipt')).toMatchObject([{ diffId: 1 }]));
  await expect.element(phone.getByText('LT1001')).not.toBeInTheDocument();

  await phone.getByText('去交货').click();
  await phone.getByRole('checkbox').click();
  // The record that the driver is told to look at must show that it was done.
  gateway.next({ path: 'verifyInoutLocationCode', lost: true });
  await phone.getByText('确认交货1个').click();
  await expect.element(phone.getByText('您已选择1个，确认提交吗？')).toBeVisible();
  await phone.getByText('确定').click();
  await expect.element(phone.getByRole('checkbox')).not.toBeInTheDocument();
  // The page itself adds only the ids; `warehouseId` comes from the content of the button that the
  // list's answer brought.
  expect(sent('verifyInoutLocationCode')).toMatchObject([{ warehouseId: 1001, taskDetailId: [1] }]);
});

test('a second report wants a reason and the photos that the reason asks for', async () => {
  const { phone, sent, open } = await driverPhone();
  open('ViewGreenChannelSubmitAgainPage', { sampleTask: 'secondDifference' });
  const submit = phone.getByText('提交', { exact: true });
  await submit.click();
  await expect.element(phone.getByText('请选原因')).toBeVisible();

  await phone.getByText('请选择原因').click();
  await phone.getByText('完成', { exact: true }).click();
  await phone.getByPlaceholder('请输入备注').fill('少一箱');
  hostSimulator.nextPhoto('货物');
  await phone.getByText('上传图片', { exact: true }).click();
  await phone.getByRole('button', { name: '拍照' }).click();
  await expect.element(phone.getByLabelText('删除')).toBeVisible();
  await submit.click();
  // The page must be gone before the request is read, as `sent(...)[0]` doesn't wait.
  await vi.waitFor(() => expect(hostSimulator.state().containers).toHaveLength(0));
  // The form travels as a JSON string, so it is parsed before it is compared.
  expect(JSON.parse(sent('additionTaskSubmit')[0].commitFormBody)).toEqual({
    id: 1,
    reason: { code: 'S1', name: '供应商少发' },
    photoArray: [expect.any(String)],
    remarkContent: '少一箱',
    business: { form: 'diff' },
  });
});
