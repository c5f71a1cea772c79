import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { ProductItem } from './ProductItem';
import type { GoodsSku } from './records';
import type { GoodsListType } from './SSUItem';

const unit = (ssu_fp: number, ssu_unit_name: string, price: number, select = false) => ({
  ssu_name: `鲈鱼${ssu_unit_name}`,
  ssu_fp,
  ssu_unit_name,
  price,
  total_price_desc: `共${price}元`,
  original_price_desc: `每斤${price / ssu_fp}元`,
  select,
});

const goods: GoodsSku = {
  sku_name: '鲈鱼',
  ssu_name: '提报的鲈鱼',
  total_price_desc: '共9元',
  original_price_desc: '每斤9元',
  recommond_source: '搜索',
  is_sale_recommond: '1',
  ssu_list: [unit(10, '斤', 120), unit(1, '条', 35, true), unit(5, '斤', 65)],
  coupons: [{ patters: ['满100减5', '满200减15'] }],
  tags: ['次日达'],
};

const together = ['10斤/1条/5斤', '￥120/￥35/￥65'];
const offers = ['满100减5', '次日达'];

test.each<[GoodsListType, string[]]>([
  ['recommend', ['鲈鱼', ...together, '已收藏', ...offers]],
  ['collect', ['来自搜索', '鲈鱼', ...together, ...offers]],
  ['similar', ['鲈鱼', '商品反馈', ...together, ...offers]],
  ['stateless', ['鲈鱼斤', ...together, ...offers]],
  ['store_report', ['提报的鲈鱼', '已提交', '共9元', '每斤9元', ...offers]],
  [
    'search_report',
    [
      ...['鲈鱼', '共120元', '每斤12元', '选择', ...offers],
      ...['共35元', '每斤35元', '取消', '共65元', '每斤13元', '选择'],
    ],
  ],
])('a row of the type "%s"', async (type, texts) => {
  const view = await screen(<ProductItem type={type} data={goods} onInaccuratePress={() => {}} />);
  await expect.element(view.getByText(texts[0], { exact: true })).toBeVisible();
  expect(view.element().textContent).toBe(texts.join(''));
});

test('the buttons of a row tell which sale unit they belong to', async () => {
  const open = vi.fn();
  const choose = vi.fn();
  const view = await screen(
    <ProductItem type="search_report" data={goods} onPress={open} onStatusButtonPress={choose} />,
  );
  await view.getByText('选择').last().click();
  await view.getByText('选择').first().click();
  await view.getByText('鲈鱼', { exact: true }).click();
  expect([choose.mock.calls, open.mock.calls.length]).toEqual([[[2], [0]], 1]);
});
