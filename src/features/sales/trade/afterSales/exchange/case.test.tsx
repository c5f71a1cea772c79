/*
 * Runs the pages of a case in a simulated sales app: cancelling, going back, proving a payment,
 * assigning a salesperson and sending a rejected claim again. Each test opens a page by name,
 * works it through its visible texts and then looks at the screen or at the requests recorded by
 * sent. Answers queued with gateway.next replace what the simulated service would say.
 */
import { expect, test } from 'vitest';
import config from '#config';
import { salesPhone } from '#dev/salesApp';
import { salespeople } from '#dev/samples/salespeople';
import { pressBack } from '#dev/testing';

/**
 * Its return_id comes back in the task number that is expected below, HH5800100.
 */
const item = { company_id: 800100, return_id: 5800100, business_type: 5 };

test('an exchange that is cancelled shows at once that there is nothing left to do', async () => {
  const { phone, sent, open } = await salesPhone();
  open('ViewReplenishDetail', { item });
  await phone.getByRole('button', { name: '取消换货' }).click();
  await phone.getByText('确定', { exact: true }).click();
  await expect.element(phone.getByText('已取消')).toBeVisible();
  // No waiting is needed here, as the cancelled state was awaited just before.
  expect(phone.getByText('去报销').elements()).toHaveLength(0);
  expect(sent('cancelRo')).toMatchObject([{ replenish_task_no: 'HH5800100' }]);
});

test('a case that nobody has claimed for can be left to where it was opened', async () => {
  const { phone, open } = await salesPhone();
  // The list is opened first so that there is a page to go back to.
  open('ViewAfterSaleTaskList');
  await expect.element(phone.getByText('立即处理').first()).toBeVisible();
  open('ViewReplenishDetail', { item });
  await expect.element(phone.getByText('取消换货')).toBeVisible();
  await pressBack();
  await expect.element(phone.getByText('换货详情')).not.toBeInTheDocument();
  await expect.element(phone.getByText('立即处理').first()).toBeVisible();
});

test('only its case says that a payment was collected to who comes by a link, even if it only half arrives', async () => {
  const { phone, gateway, open } = await salesPhone();
  // Only one failing answer is queued, so the case first arrives in part and the retry at the end
  // succeeds.
  gateway.next({ path: 'getAfsByReturnIds', answer: { ret: 0, error: { code: 7, msg: '服务繁忙' } } });
  // Type 2 claims a payment, but the 999 sits in the item and not in the parameter for a collected
  // amount, so it proves nothing and the case is opened instead.
  open('ViewApplySuccess', { item: { ...item, amount: 999 }, type: 2 });
  await phone.getByText('确定', { exact: true }).click();
  await expect.element(phone.getByText('变质腐烂')).toBeVisible();
  expect(phone.getByText('收款成功').elements()).toHaveLength(0);
  await phone.getByText('加载失败，点击重试').click();
  await expect.element(phone.getByText('取消换货')).toBeVisible();
});

test('a manager gives a complaint that nobody sees to yet to a salesperson', async () => {
  // This person has to be a manager, as the test needs the button for assigning.
  const { phone, sent, open } = await salesPhone({ person: salespeople[1] });
  open('ViewManagerTaskList');
  await phone.getByText('800111').click();
  await phone.getByRole('button', { name: '分配销售' }).click();
  await phone.getByText('完成', { exact: true }).click();
  await expect.element(phone.getByRole('button', { name: '分配销售' })).not.toBeInTheDocument();
  // The list has one entry, so a second request would fail the comparison too.
  expect(sent('taskDispatch')).toMatchObject([{ task_id: 5800111, bd_position_id: 7101 }]);
});

test('a rejected claim is changed from its bill and sent again with what it held', async () => {
  const { phone, gateway, sent, open } = await salesPhone();
  // The picture is given with its full address, while the request below must carry the bare name,
  // abc.jpg.
  const claim = { picAfs: [`${config.OSS.url}/abc.jpg`], scriptRemark: '发现变质后在附近菜场补买' };
  gateway.next({ path: 'getAfsByReturnIds', answer: { ret: 1, data: [claim] } });
  open('ViewBillDetail', { task_id: 5800104, company_id: 800104 });
  await expect.element(phone.getByText('换货款报销驳回')).toBeVisible();
  await phone.getByText('修改申请信息').click();
  const submit = phone.getByRole('button', { name: '提交申请' });
  await phone.getByText('请选择原因').click();
  await phone.getByText('质量问题').click();
  await phone.getByText('包装破损').click();
  await phone.getByText('确定', { exact: true }).click();
  // Pressed twice on purpose: the expectation holds a single request.
  await submit.dblClick();
  await expect.element(phone.getByText('待审批')).toBeVisible();
  expect(sent('reSubmitReimbursementOrder')).toMatchObject([
    {
      reimbursement_id: 5800104,
      return_id: 5800104,
      apply_reason: '包装破损',
      apply_reason_key2: 103,
      script_remark: claim.scriptRemark,
      pic_afs: ['abc.jpg'],
    },
  ]);
});
