import { expect, test } from 'vitest';
import { setText } from '#/platform/storage';
import { salesPhone } from '#dev/salesApp';
import { pressBack } from '#dev/testing';

const merchant = { companyId: '800100' };
const task = { id: 71, object_type_name: '拜访', status: 0 };
const visitButton = { name: '我要拜访' };

async function openOldPage(tasks: object[] = []) {
  const run = await salesPhone();
  await setText('maskKey', 'true');
  run.gateway.next({ path: 'allTaskList', answer: { ret: 1, data: { row: tasks } } });
  run.open('StoreDetail', merchant);
  await expect.element(run.phone.getByText('门店动态', { exact: true })).toBeVisible();
  await expect.element(run.phone.getByRole('button', visitButton)).toBeVisible();
  return run;
}

test('a salesperson plans a visit in the menu, which offers the opposite then', async () => {
  const { phone, sent } = await openOldPage();
  await phone.getByLabelText('更多').click();
  await phone.getByText('加入计划').click();
  await expect.poll(() => sent('getCompanyDetailNew')).toHaveLength(2);
  expect(sent('addVisitPlan')).toEqual([expect.objectContaining({ company_id: merchant.companyId })]);
  await phone.getByLabelText('更多').click();
  await expect.element(phone.getByText('移出计划')).toBeVisible();
});

test('a merchant who has to be reviewed is not visited before', async () => {
  const { phone } = await openOldPage([
    { ...task, object_type: 13 },
    { ...task, id: 72, object_type: 14 },
  ]);
  const warning = phone.getByText(/此商户存在【新注册审核】、【信息变更审核】未完成/);
  await expect.element(warning).toBeVisible();
  await phone.getByText('确定').click();
  await expect.element(warning).not.toBeInTheDocument();
  await phone.getByRole('button', visitButton).click();
  await expect.element(warning).toBeVisible();
  expect(phone.getByText('门脸照片', { exact: true }).elements()).toHaveLength(0);
});

test('before a visit he chooses which of the open tasks it does', async () => {
  const { phone } = await openOldPage([{ ...task, object_type: 1 }]);
  await phone.getByRole('button', visitButton).click();
  await expect.element(phone.getByText('选择今日完成任务')).toBeVisible();
  await phone.getByText('确定').click();
  await expect.element(phone.getByText('门脸照片', { exact: true })).toBeVisible();
});

test('the header gives way to a section further down, and comes back with the first one', async () => {
  const { phone } = await openOldPage();
  const menu = phone.getByLabelText('更多');
  const shown = () => getComputedStyle(menu.element().closest('[style*="opacity"]') as Element).opacity;
  await phone.getByText('订单记录', { exact: true }).first().click();
  await expect.poll(shown).toBe('0');
  await phone.getByText('基本', { exact: true }).first().click();
  await expect.poll(shown).toBe('1');
});

test('a merchant is proposed as a community once', async () => {
  const { phone, sent } = await openOldPage();
  await phone.getByLabelText('更多').click();
  await phone.getByText('新增社群').click();
  await phone.getByText('请选择').click();
  await phone.getByText('成都', { exact: true }).click();
  await phone.getByText('锦江区', { exact: true }).click();
  await phone.getByText('保存').click();
  await expect.element(phone.getByText('自提点')).not.toBeInTheDocument();
  expect(sent('applyKzStore')).toEqual([expect.objectContaining({ company_id: merchant.companyId })]);
  await phone.getByLabelText('更多').click();
  await expect.element(phone.getByText('春节状态')).toBeVisible();
  await expect.element(phone.getByText('新增社群')).not.toBeInTheDocument();
});

test('the new page takes the place of the old one', async () => {
  const { phone } = await openOldPage();
  await phone.getByText('切换新版').click();
  await expect.element(phone.getByText('商户类型', { exact: false }).first()).toBeVisible();
  await pressBack();
  await expect.element(phone.getByText('切换新版')).not.toBeInTheDocument();
});

test('a change shows on the new page again after the old one was open above it', async () => {
  const { phone, open } = await salesPhone();
  const choose = async (entry: string) => {
    await phone.getByLabelText('更多').last().click();
    await phone.getByText(entry, { exact: true }).click();
  };
  open('ViewNewStoreDetail', merchant);
  await expect.element(phone.getByRole('button', visitButton)).toBeVisible();
  open('StoreDetail', merchant);
  // Only known with the merchant's record.
  await expect.element(phone.getByText('超过86%')).toBeVisible();
  await pressBack();
  await expect.element(phone.getByText('切换新版')).not.toBeInTheDocument();
  await choose('加入拜访计划');
  await expect.element(phone.getByText('加入计划成功')).toBeVisible();
  await choose('移出拜访计划');
});
