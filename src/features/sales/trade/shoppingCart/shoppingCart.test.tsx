import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';

test('a salesperson calls a merchant about the goods in his cart', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewShopingCartMerchantList');
  await phone.getByText('800102').click();
  await expect.poll(() => sent('getCompanyDetailNew')[0]).toMatchObject({ comp_id: '800102' });
  expect(sent('companyCartCompanyList')[0]).toMatchObject({ pageNo: 1, pageSize: 10 });

  open('ViewShoppingCartList', { company_id: 800102 });
  await expect.element(phone.getByText('加购量:1')).toBeVisible();
  await phone.getByText('联系商户').click();
  await expect.element(phone.getByText(/^139\d{8}$/)).toBeVisible();
});

test('a merchant without a number or goods', async () => {
  const { phone, gateway, open } = await salesPhone();
  gateway.next({ path: 'companySSUList', answer: { ret: 1, data: {} } });
  open('ViewShoppingCartList', { company_id: 800102 });
  await expect.element(phone.getByText('暂无数据')).toBeVisible();
  await phone.getByText('联系商户').click();
  await expect.element(phone.getByText('电话号为空')).toBeVisible();
});
