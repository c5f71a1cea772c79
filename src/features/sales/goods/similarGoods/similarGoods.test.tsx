import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';

test.each([
  [undefined, '工具箱'],
  ['ViewShopingCartMerchantList', '重点推荐'],
])('the way back from the similar goods leads to the page %s', async (from, title) => {
  const { phone, open } = await salesPhone();
  open('ViewDemandSimilarList', { id: 704, companyId: 800102, from });
  await expect.element(phone.getByText('新鲜胡萝卜')).toBeVisible();
  await phone.getByRole('button', { name: '返回' }).click();
  await expect.element(phone.getByText(title, { exact: true }).first()).toBeVisible();
});

test('goods found in the list of all merchants are marked for the one who asked for them', async () => {
  const { phone, open, sent } = await salesPhone();
  open('DemandCommodityList');
  await phone.getByRole('button', { name: '相似品' }).nth(2).click();
  await phone.getByText('新鲜胡萝卜').click();
  await phone.getByRole('button', { name: '收藏', exact: true }).click();
  await expect.poll(() => sent('removeSkuRecommond')).toMatchObject([{ company_id: 800102 }]);
});
