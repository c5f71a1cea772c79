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
