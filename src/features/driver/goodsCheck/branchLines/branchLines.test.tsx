/*
 * Drives the branch-line pages through the simulated phone, from the press to the request sent.
 * The tests cover supplier search and receipt by typed code, a failing scan, refused unloading,
 * and signing in and out around the receipt photos. Each test starts with its own `driverPhone()`,
 * and the host simulator supplies scans, photos and speech.
 */
import { expect, test, vi } from 'vitest';
import { driverPhone } from '#dev/driverApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';

test('a search hides the figures; clearing it brings back the suppliers without a request', async () => {
  const { phone, sent, open } = await driverPhone();
  open('ViewCheckContainerList', { codeStr: 'of the link' });
  // Ends in 0001, so the search for 0002 below must remove it.
  const other = phone.getByText('编码：ZX00000000001');
  await expect.element(other).toBeVisible();
  const search = phone.getByPlaceholder('请输入编码查询');
  await search.fill('0002');
  // Filling the field doesn't submit the search; Enter does. The event must bubble to reach
  // React's listener at the root.
  search.element().dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true }));
  await expect.element(other).not.toBeInTheDocument();
  await expect.element(phone.getByText('供应商', { exact: true })).not.toBeInTheDocument();
  await search.fill('');
  await expect.element(other).toBeVisible();
  await expect.element(phone.getByText('供应商', { exact: true })).toBeVisible();
  const requests = sent('getCommonBranchSuppliersList');
  // The match also checks the length: two requests, the first load and the search, so clearing the
  // field sent none.
  expect(requests).toMatchObject([{ filterStr: {} }, { searchContent: '0002', lng: expect.any(Number) }]);

  await search.fill('0002');
  await phone.getByText('输入编码收货').click();
  // The placeholder text is also part of the search field's, so `last()` picks the field of the
  // dialog.
  await phone.getByPlaceholder('请输入编码').last().fill('ZX00000000001');
  await phone.getByText('确认').click();
  await phone.getByText('确定').click();
  await expect.element(phone.getByText('已收货', { exact: true })).toBeVisible();
  expect(sent('receiveByScanCode')).toMatchObject([{ codeStr: 'ZX00000000001' }]);
  // All suppliers show again.
  await expect.element(search).toHaveValue('');
  expect(hostSimulator.calls('speak').at(-1)?.args).toEqual(['收货成功']);
});

test('the card of the parcel before is marked as such when a code fails', async () => {
  const { phone, gateway, open } = await driverPhone();
  open('ViewCheckScan');
  // Repeated until the scan reports true, as the page has only just been opened.
  await vi.waitFor(() => expect(hostSimulator.scan('ZX00000000001')).toBe(true));
  const received = phone.getByText('收货成功', { exact: true });
  await expect.element(received).toBeVisible();
  await expect.element(phone.getByText('上次扫码结果')).not.toBeInTheDocument();
  gateway.next({ path: 'receiveByScanCode', answer: { ret: 0, message: '编码不存在' } });
  // The scan is inside the poll, so the code is offered again until the mark appears.
  await vi.waitFor(() => {
    hostSimulator.scan('ZX9');
    expect(phone.getByText('上次扫码结果').query()).not.toBeNull();
  });
  // The card of the first parcel has to outlive the failed code.
  await expect.element(received).toBeVisible();
});

test('refused unloading leads to its additional task', async () => {
  const { phone, sent, open } = await driverPhone();
  open('ViewCheckContainerList', { branch: '7' });
  // Nothing is unloaded before it has been received.
  await phone.getByText('商品明细').first().click();
  await phone.getByText('全部收货').click();
  await phone.getByText('确定').last().click();
  const button = phone.getByText('卸货完成').first();
  await expect.element(button).toBeVisible();
  // Two clicks without waiting in between, so the second comes before any answer; still only one
  // request is expected below.
  for (let press = 0; press < 2; press++) (button.element() as HTMLElement).click();
  await phone.getByText('去处理').click();
  await expect.element(phone.getByText('卸货拍照')).toBeVisible();
  expect(sent('unLoadingComplete')).toMatchObject([{ branch: '7', taskbillNo: 'ZX00000000001' }]);
  const [{ executePointParam }] = sent('getAdditionTaskDetailList');
  // The parameter travels as JSON text and must be parsed before its fields can be compared.
  expect(JSON.parse(executePointParam)).toMatchObject({ branch: '7', userName: '王建国' });
});

test('the driver signs in at a node, and out once its receipts are photographed', async () => {
  const { phone, sent, open } = await driverPhone();
  open('ViewBranchCheckTasksList');
  // `nth` counts from 0, so this is the second match.
  await phone.getByText('到达', { exact: true }).nth(1).click();
  await phone.getByText('离开').click();
  await expect.element(phone.getByText('请先上传回单')).toBeVisible();

  await phone.getByText('待完成').nth(1).click();
  // Loaded again after the refusal.
  expect(sent('getMultiNodeList')).toHaveLength(2);
  await phone.getByText('提交').click();
  await expect.element(phone.getByText('第1个上传图片的数量不能小于1')).toBeVisible();
  // The photo is set up before the camera is opened.
  hostSimulator.nextPhoto('回单');
  await phone.getByText('上传图片', { exact: true }).first().click();
  await phone.getByText('拍照').click();
  await expect.element(phone.getByLabelText('删除')).toBeVisible();
  await phone.getByText('提交').click();
  await expect.element(phone.getByText('已完成')).toBeVisible();
  // Waits for the photo page to go, so that the next press reaches the list of nodes.
  await vi.waitFor(() => expect(phone.getByText('提交', { exact: true }).query()).toBeNull());
  await phone.getByText('离开').click();
  await expect.element(phone.getByText('已离开')).toBeVisible();
});
