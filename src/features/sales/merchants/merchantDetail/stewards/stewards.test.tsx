import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { salesPhone } from '#dev/salesApp';
import { pressBack } from '#dev/testing';

test("a steward is searched, bound to a merchant and shown in the merchant's header", async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewNewStoreDetail', { companyId: 800100 });
  await phone.getByText('未绑定').click();
  await expect.element(phone.getByText('从仓库搜索更多服务管家')).toBeVisible();
  await phone.getByText('从仓库搜索更多服务管家').click();
  const field = phone.getByPlaceholder('请输入管家姓名或手机号');
  await field.fill('没有这个人');
  await userEvent.keyboard('{Enter}');
  await expect.element(phone.getByText(/没有匹配到您要搜索的管家/)).toBeVisible();
  await field.fill('韩志远2');
  await userEvent.keyboard('{Enter}');
  await phone.getByText('韩志远2', { exact: true }).click();
  await phone.getByText('绑定管家').click();
  await phone.getByText('确定').click();
  await expect.element(phone.getByText('绑定管家')).not.toBeInTheDocument();
  expect(sent('bindCompanyDriver')).toEqual([
    expect.objectContaining({ op_type: 1, company_id: '800100', driver_num: 'G70208' }),
  ]);
  await pressBack();
  await expect.element(phone.getByText('从仓库搜索更多服务管家')).toBeVisible();
  await pressBack();
  await expect.element(phone.getByText('服务管家：')).toBeVisible();
  await expect.element(phone.getByText('韩志远2', { exact: true })).toBeVisible();
});

test('a steward who has as many merchants as he can take is bound to no other', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewRiderAssign', { companyId: 800100, driverNum: 'G70203' });
  await phone.getByText('绑定管家').click();
  await expect.element(phone.getByText('当前管家绑定已达上限')).toBeVisible();
  expect(sent('bindCompanyDriver')).toHaveLength(0);
});
