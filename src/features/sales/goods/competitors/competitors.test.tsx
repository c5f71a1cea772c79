import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { salesPhone } from '#dev/salesApp';
import { pressBack } from '#dev/testing';

test('a merchant is reported with reasons and with goods of several searches, and the page before then says so', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewCompeteReport', { companyId: 800104 });
  await expect.element(phone.getByText('暂无历史记录')).toBeVisible();
  await phone.getByRole('button', { name: '提交竞对' }).click();
  await phone.getByText('其他').click();
  await phone.getByText('保 存').click();
  await expect.element(phone.getByText('请填写其他提报理由')).toBeVisible();
  await phone.getByPlaceholder('其他原因').fill('送赠品');
  await phone.getByText('保 存').click();

  const keyword = phone.getByPlaceholder('请输入想搜索的关键字');
  const submit = phone.getByText('确定', { exact: true });
  const find = async (text: string, found: string) => {
    await keyword.fill(text);
    await userEvent.keyboard('{Enter}');
    await expect.element(phone.getByText(found)).toBeVisible();
  };
  await find('鸡', '鲜鸡蛋');
  await phone.getByText('添加', { exact: true }).first().click();
  await keyword.fill('');
  await find('大米', '东北长粒香大米');
  await phone.getByText('添加', { exact: true }).click();
  // What was chosen before is still marked.
  await find('鸡', '鲜鸡蛋');
  await expect.element(phone.getByText('已添加', { exact: true })).toBeVisible();
  await submit.dblClick();
  await expect.element(phone.getByText('商品需求')).toBeVisible();
  expect(sent('commitSku')).toMatchObject([
    { submit_reason: '1,6,', submit_desc: '送赠品', sku_ids: '9002,9008,', company_id: 800104, mark_flag: 1 },
  ]);

  // Nothing is left to be sent again.
  await pressBack();
  await expect.element(phone.getByText('已添加2种商品，点击查看')).toBeVisible();
  await phone.getByRole('button', { name: '取消竞对' }).click();
  await phone.getByText('确定', { exact: true }).click();
  await expect.element(phone.getByRole('button', { name: '提交竞对' })).toBeVisible();
});
