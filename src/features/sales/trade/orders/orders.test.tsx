/*
 * Follows a salesperson through an order: confirming it by code, asking for after-sales, and
 * tracking its delivery. Each test starts a simulated app, opens a page by its route and compares
 * the texts shown, and in part the requests sent. Answers that the simulator wouldn't give by
 * itself are queued with gateway.next before the step that needs them.
 */
import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';

test('a salesperson opens an order of a merchant, who confirms it with the code on his phone', async () => {
  const { phone, sent, open } = await salesPhone();
  open('ViewOrderList', { companyId: 800100 });
  await phone.getByText('待确认').click();
  // A double click must send one code, which the single sendMsg expected below proves.
  await phone.getByText('发送验证码').dblClick();
  await expect.element(phone.getByText('请联系商户获取验证码')).toBeVisible();

  const code = phone.getByPlaceholder('请输入验证码');
  // The space is typed on purpose: the request is expected to carry '1234'.
  await code.fill('12 34');
  await phone.getByText('确定').click();
  await expect.element(phone.getByText('验证码错误')).toBeVisible();
  // The message about the wrong code has a confirm button with the same text as the form's, so the
  // last one is pressed to close it.
  await phone.getByText('确定').last().click();
  await code.fill('8888');
  await phone.getByText('确定').click();
  await expect.element(phone.getByText('已验证')).toBeVisible();
  expect(sent('sendMsg')).toMatchObject([{ company_id: 800100 }]);
  // Both attempts must reach the service, the refused one first, so a failure doesn't block
  // another try.
  expect(sent('verifyMsg')).toMatchObject([
    { company_id: 800100, order_id: 800100999, code: '1234' },
    { code: '8888' },
  ]);
});

test('an order says why nothing of it can be sent back, and how missing goods are sent after', async () => {
  const { phone, gateway, open } = await salesPhone();
  open('ViewOrderDetail', { companyId: 800101, orderId: 800101998 });
  await phone.getByText('补货中').click();
  await expect.element(phone.getByText('BH80010101')).toBeVisible();
  await phone.getByLabelText('关闭').click();
  // Queued before the press that triggers the check. The code comes as the text '0', which has to
  // count as a refusal just as the number does.
  gateway.next({
    path: 'checkOrderCanAfterSale',
    answer: { ret: 1, data: { code: '0', msg: '该订单已超过售后时效' } },
  });
  await phone.getByText('申请售后').click();
  await expect.element(phone.getByText('该订单已超过售后时效')).toBeVisible();
});

test('a salesperson follows an order and calls its driver', async () => {
  const { phone, sent, open } = await salesPhone();
  open('ViewOrderPath', { companyId: 800100, orderId: 800100998 });
  await expect.element(phone.getByText('139****2345')).toBeVisible();
  expect(sent('getOrderPath')).toMatchObject([{ company_id: 800100, order_id: 800100998 }]);
  await phone.getByText('联系司机').click();
  // The page shows the number masked, while the dialog for the call has it in full.
  await expect.element(phone.getByText('13900012345')).toBeVisible();
  // Cancelling closes the dialog without a call, so the test can go on to the map.
  hostSimulator.answerDialog('cancel');
  await phone.getByLabelText('订单轨迹地图').click();
  await expect.poll(() => document.querySelector('iframe')?.src).toContain('/gateway/sales-h5/rules');
});

test('an order without a driver or steps shows its state alone', async () => {
  const { phone, gateway, open } = await salesPhone();
  // The answer has neither steps nor a driver, so the page must cope with both fields missing and
  // not just empty.
  gateway.next({ path: 'getOrderPath', answer: { ret: 1, data: { tms: { status_name: '待发货' } } } });
  open('ViewOrderPath', { companyId: 800100, orderId: 77 });
  await expect.element(phone.getByText('待发货')).toBeVisible();
  await expect.element(phone.getByText('联系司机')).not.toBeInTheDocument();
});
