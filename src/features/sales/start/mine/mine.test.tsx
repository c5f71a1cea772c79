import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { salespeople } from '#dev/samples/salespeople';
import { pressBack } from '#dev/testing';

test('a salesperson looks at his figures of a week, and chooses which he sees', async () => {
  const { phone, open, sent } = await salesPhone();
  open('Mine');
  await phone.getByText('本周', { exact: true }).click();
  await vi.waitFor(() => expect(sent('getPersonCenterQuotaData').at(-1)).toMatchObject({ date_type: 1 }));

  await phone.getByText('编辑').click();
  await phone.getByRole('button', { name: '新开商户' }).click();
  await phone.getByRole('button', { name: '流失商户' }).click();
  await phone.getByText('完成').click();
  await expect.element(phone.getByText('流失商户')).toBeVisible();
  await expect.element(phone.getByText('新开商户', { exact: true })).not.toBeInTheDocument();
  const [{ quota_data }] = sent('saveDiyQuota');
  expect(quota_data).toHaveLength(3);
  expect(quota_data[0]).toEqual({
    user_company_quota_config_value: ['company_resur', 'company_active', 'company_lost'],
  });

  await phone.getByText('复活商户').click();
  await vi.waitFor(() => expect(sent('getStoreHistory')[0]).toMatchObject({ data_type: 2 }));
});

test('a manager sees how he is assessed, but neither funds nor settings', async () => {
  const { phone, open } = await salesPhone({ person: salespeople[1] });
  open('Mine');
  await expect.element(phone.getByText(/^预计扣款¥/)).toBeVisible();
  await expect.element(phone.getByText('优惠券', { exact: true })).toBeInTheDocument();
  await expect.element(phone.getByText('我的资金')).not.toBeInTheDocument();
  await phone.getByLabelText('更多').first().click();
  await expect.element(phone.getByText('组织架构')).toBeVisible();
  await expect.element(phone.getByText('系统设置')).not.toBeInTheDocument();
});

test('a new head image shows as soon as it is saved', async () => {
  const { phone, open, sent } = await salesPhone();
  open('Mine');
  await phone.getByLabelText('更换头像').click();
  await phone.getByText('专业').click();
  await phone.getByText('保存').click();
  await vi.waitFor(() => expect(sent('getUserInfo')).toHaveLength(2));
  expect(sent('setUserHeadImg')).toMatchObject([{ head_img: 'icon/avatar_2' }]);
});

test('an empty answer takes away nothing that was there', async () => {
  const { phone, gateway, open, sent, answered } = await salesPhone();
  open('Mine');
  await expect.element(phone.getByText('收益中心')).toBeVisible();
  await expect.element(phone.getByText('新开商户', { exact: true })).toBeInTheDocument();
  for (const path of ['getProfitIncomeInfo', 'getDateTypeList', 'getPersonCenterQuotaData']) {
    gateway.next({ path, answer: { ret: 1, data: {} } });
  }
  await phone.getByText('编辑').click();
  await pressBack();
  await vi.waitFor(() => expect(sent('getPersonCenterQuotaData')).toHaveLength(2));
  await answered('getPersonCenterQuotaData');
  await expect.element(phone.getByText('收益中心')).toBeVisible();
  await expect.element(phone.getByText('新开商户', { exact: true })).toBeInTheDocument();
});
