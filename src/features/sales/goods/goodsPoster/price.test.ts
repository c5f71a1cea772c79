import { expect, test } from 'vitest';
import { teaserPrice } from './price';

test.each([
  ['12.50', '¥1*.50'],
  [125, '¥12*'],
  [0.5, '¥*.5'],
  [undefined, '¥'],
])('a price of %s is shown as %s', (original_price, shown) => {
  expect(teaserPrice({}, { original_price })).toBe(shown);
});

test('the offer of its own sale unit takes the place of a price', () => {
  const goods = { marketingInfo: { 1: { promotePrice: 9.9 }, 2: { promotePrice: '' } } };
  expect(teaserPrice(goods, { ssu_id: 1, original_price: 120 })).toBe('¥*.9');
  expect(teaserPrice(goods, { ssu_id: 2, original_price: 120 })).toBe('¥12*');
});
