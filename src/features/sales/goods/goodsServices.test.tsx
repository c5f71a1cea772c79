import { expect, test } from 'vitest';
import { callsOf } from '#/shell/sales/feature';
import { isLogin } from '#/shell/sales/session';
import { salesPhone } from '#dev/salesApp';
import { goodsRecommendOperations } from './goodsRecommend/operations';
import { goodsSourcingOperations } from './goodsSourcing/operations';
import { priceAdjustOperations } from './priceAdjust/operations';

const { getMergeRecommond } = callsOf(goodsRecommendOperations);
const { getSaleClassList } = callsOf(goodsSourcingOperations);
const { hasAdjustHistory } = callsOf(priceAdjustOperations);

const company_id = 800100;

test('services answer what no page asks for yet', async () => {
  await salesPhone();
  await isLogin();
  expect(await hasAdjustHistory({ company_id })).toBe(true);
  expect(await hasAdjustHistory({ company_id: 1 })).toBe(false);
  expect(await getSaleClassList()).toContainEqual({ id: 2, name: '水产' });
  const category = { category_group: 1, category_name_en: 'often', limit: 3 };
  expect(await getMergeRecommond({ company_id, ...category })).toHaveLength(3);
});
