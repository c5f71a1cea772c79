import { expect, test } from 'vitest';
import { emit } from '#/platform/events';
import { salesPhone } from '#dev/salesApp';
import { salespeople } from '#dev/samples/salespeople';
import { rememberSentCoupons, wereCouponsSent } from './taskDetail/sentCoupons';

const companyId = 800104;
const taskId = companyId * 10;

test('a task leads to its tools, takes the salesperson back and is completed with his answer', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewTaskCenter', { companyId });
  await phone.getByText('SKU下滑预警').click();
  await phone.getByPlaceholder('备注').fill('老板想要便宜些');

  const prices = phone.getByPlaceholder('请输入想要搜索的商品');
  // One tap moves one page.
  await phone.getByText('调价', { exact: true }).click();
  await expect.element(prices).toBeVisible();
  emit('adjustPriceSuccess', { company_id: 800100 });
  await expect.element(prices).toBeVisible();
  emit('adjustPriceSuccess', { company_id: String(companyId) });
  await expect.element(prices).not.toBeInTheDocument();

  await phone.getByText('任务反馈').click();
  const confirm = phone.getByRole('button', { name: '确定' }).last();
  await confirm.click();
  await expect.element(phone.getByText('请选择下滑原因')).toBeVisible();
  await phone.getByText('质量问题').click();
  await confirm.click();
  await expect.element(phone.getByText('暂时停业')).not.toBeInTheDocument();
  await confirm.click();
  await expect.element(phone.getByText('SKU下滑预警')).not.toBeInTheDocument();
  expect(sent('completeTask')).toMatchObject([
    { task_id: taskId, task_content: { 11: 'quality', 12: '老板想要便宜些' } },
  ]);
});

test('the phone remembers for a hundred tasks that coupons were sent', async () => {
  const { phone, open } = await salesPhone();
  await rememberSentCoupons(companyId, taskId);
  open('ViewTaskComplete', { companyId, taskId });
  await expect.element(phone.getByText('已发放')).toBeVisible();
  for (let other = 1; other <= 100; other += 1) await rememberSentCoupons(companyId, other);
  expect(await wereCouponsSent(companyId, taskId)).toBe(false);
  expect(await wereCouponsSent(companyId, 1)).toBe(true);
});

test('only ticked custom tasks are closed', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewCustomList', { companyId, objectType: [101] });
  const submit = phone.getByRole('button', { name: '提交' });
  const tasks = phone.getByRole('checkbox');
  for (const place of [0, 1, 0]) await tasks.nth(place).click();
  await submit.click();
  await expect.element(tasks.nth(1)).toBeDisabled();
  await expect.element(submit).toBeDisabled();
  expect(sent('updatePromTaskStatus')).toMatchObject([
    { company_id: companyId, task_ids: [expect.any(Number)] },
  ]);
});

test('a task that a lost answer has closed is not closed again with the next one', async () => {
  const { gateway, phone, open, sent } = await salesPhone();
  open('CompleteTasksPage', { companyId });
  const note = phone.getByPlaceholder('请填写任务描述信息');
  const save = phone.getByText('保 存');
  const [gift, coupon] = ['满赠', '优惠券'].map(name => phone.getByRole('checkbox', { name }));
  gateway.next({ path: 'completeTasks', lost: true });
  await gift.click();
  await note.fill('已告知');
  await save.click();
  await phone.getByText('确定', { exact: true }).click();
  await expect.element(gift).toBeDisabled();
  await coupon.click();
  await note.fill('已领取');
  await save.click();
  await expect.element(save).not.toBeInTheDocument();
  expect(sent('completeTasks').map(({ infos }) => Object.values(infos))).toEqual([['已告知'], ['已领取']]);
});

test('a VIP task needs a note', async () => {
  const { phone, open, sent } = await salesPhone();
  open('VipHandle', { taskId: 900 });
  await phone.getByPlaceholder('任务达成描述').fill('  ');
  await phone.getByText('保 存').click();
  await expect.element(phone.getByText('任务达成描述不能为空')).toBeVisible();
  expect(sent('taskUpdate')).toEqual([]);
});

test('managers read the VIP tasks of the salesperson that they choose', async () => {
  const { phone, open, sent } = await salesPhone({ person: salespeople[1] });
  open('VipSaleList');
  await phone.getByText('赵敏').click();
  await phone.getByText('恢复下单').click();
  await expect.element(phone.getByText('VIP商户任务', { exact: true })).toBeVisible();
  expect(sent('taskFetch')).toMatchObject([{ object_type: 2, status: 0, mock_bd_id: 60101 }]);
});
