import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { salesPhone } from '#dev/salesApp';
import { guardOpen } from '#dev/testing';

test('a salesperson reports a merchant as a duplicate and takes the report back', async () => {
  const { phone, sent, open } = await salesPhone();
  open('ViewStoreBusinessStatus', { companyId: 800100 });
  await phone.getByText('提报商户').click();
  await phone.getByText('重复注册').click();
  await expect.element(phone.getByRole('button', { name: '提交' })).toBeDisabled();
  await phone.getByText('请选择重复商户').click();
  await phone.getByRole('textbox').fill('火锅');
  await guardOpen();
  await userEvent.keyboard('{Enter}');
  await phone.getByText('小渔村火锅店').first().click();
  await phone.getByText('提交').click();
  await phone.getByText('确定', { exact: true }).click();
  await expect.element(phone.getByText('待审核')).toBeVisible();
  expect(sent('saveApply')).toMatchObject([
    { company_id: 800100, type: 1, reason: '重复注册', repeat_company_ids: [expect.any(Number)] },
  ]);

  await phone.getByText('撤回申请').click();
  await phone.getByText('立即撤回').click();
  await expect.element(phone.getByText('待审核')).not.toBeInTheDocument();
  await expect.element(phone.getByText('撤回申请')).not.toBeInTheDocument();
  await phone.getByText('申诉记录').click();
  await expect.element(phone.getByText('暂无历史记录')).toBeVisible();
});

test('only the merchant himself opens again after a pause', async () => {
  const { phone, gateway, open } = await salesPhone();
  gateway.next({ path: 'getCompanyDetailNew', answer: { ret: 1, data: { comp_status: -3 } } });
  open('ViewStoreBusinessStatus', { companyId: 800100 });
  await expect.element(phone.getByText('停用门店请联系门店自行恢复')).toBeVisible();
  await expect.element(phone.getByText('申请恢复')).not.toBeInTheDocument();
});
