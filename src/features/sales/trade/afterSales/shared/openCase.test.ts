import { expect, test, vi } from 'vitest';
import { openPastCase } from './openCase';

const merchant = { company_id: 8, company_name: '面馆' };
const entry = { name: '胡萝卜', return_id: 5 };
const row = { order_id: 7, pic: 'http://a/b.png' };

test.each([
  [2, 'ViewReturnGoodsDetail'],
  [3, 'ViewReturnGoodsDetail'],
  [4, 'ViewCompensateDetail'],
  ['5', 'ViewReplenishDetail'],
  [6, 'ViewReplenishDetail'],
  [11, 'ViewCompensateDetail'],
  [99, undefined],
])('a case of the kind %s opens the page %s', (business_type, route) => {
  const goPage = vi.fn();
  openPastCase({ goPage }, merchant, { row, entry: { ...entry, business_type }, format: '2箱' });
  const goods = { name: '胡萝卜', pic: 'http://a/b.png' };
  const item = { ...merchant, ...goods, return_id: 5, order_id: 7, business_type };
  const params = { companyId: 8, item, itemDict: { ...goods, format: '2箱' }, from: 'orderList' };
  expect(goPage.mock.calls).toEqual(route ? [[route, params]] : []);
});

test('a case of a whole order is known by what stands beside it', () => {
  const goPage = vi.fn();
  const order = { isWhole: '1', return_id: 12, order_id: 7 };
  openPastCase({ goPage }, merchant, { row: order, entry: { return_id: undefined }, format: '' });
  expect(goPage.mock.calls).toMatchObject([
    ['ViewAllOrderReturnDetail', { item: { return_id: 12, order_id: 7, business_type: 12 } }],
  ]);
});
