import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { screen } from '#dev/testing';
import { GoodItems } from './GoodItems';
import { OrderItem } from './OrderItem';

const order = (names: string[], order_status: number) => ({
  order_id: 7,
  order_status,
  orderDetail: {
    order_item: names.map(name => ({
      sku_name: name,
      item_pic: `../images/goods/${name}.png`,
      ssu: [{ price: 12, format: '袋' }],
    })),
  },
});

test('an order shows the pictures of its goods, or its only goods with their price', async () => {
  const press = vi.fn();
  const view = await screen(
    <>
      <OrderItem item={order(['白菜'], 2)} onPress={press} />
      <OrderItem item={order(['鲈鱼', '面粉', '鸡蛋'], 3)} onPress={press} />
    </>,
  );
  await expect.element(view.getByText('¥12/袋')).toBeVisible();
  await expect.element(view.getByText('鲈鱼')).not.toBeInTheDocument();
  const pictures = () => [...document.querySelectorAll('img')];
  const named = () => pictures().map(({ src }) => decodeURI(src).match(/([^/]+)\.png/)?.[1]);
  await expect.poll(named).toEqual(['白菜', '鲈鱼', '面粉', '鸡蛋']);

  await userEvent.click(pictures()[2], { force: true });
  await view.getByText('查看物流').click();
  expect(press.mock.calls).toEqual([
    [{ page: 'ViewOrderDetail', orderId: 7 }],
    [{ page: 'ViewOrderPath', orderId: 7 }],
  ]);
});

test.for([
  [{ is_has_power: 2, is_has_after_sale: '0' }, '申请售后', 'applay'],
  [{ is_has_power: 2, is_has_after_sale: 1 }, '查看售后', 'watch'],
  [{ is_has_power: 1, is_has_after_sale: 0 }, undefined, undefined],
  [{ is_has_power: 2, is_has_after_sale: 0, is_order_receive_goods: 0 }, undefined, undefined],
] as const)('with %j the way to a return reads %s', async ([gates, label, kind]) => {
  const press = vi.fn();
  const item = { name: '白菜', is_open_after_sale: 1, is_order_receive_goods: 1, ...gates };
  const view = await screen(<GoodItems item={item} showReserve onPress={press} />);
  await expect.element(view.getByText('白菜')).toBeVisible();
  if (label) await view.getByText(label).click();
  else await expect.element(view.getByText('售后')).not.toBeInTheDocument();
  expect(press.mock.calls).toEqual(kind ? [[kind, item]] : []);
});

test('a shortage can be pressed where goods are sent after', async () => {
  const press = vi.fn();
  const item = { pic: 'a.png', short_content: '缺货1袋' };
  const view = await screen(
    <>
      <GoodItems item={item} onPress={press} />
      <GoodItems
        item={{ ...item, replenish_order_info: { status: 390, status_name: '已补发' } }}
        onPress={press}
      />
    </>,
  );
  await view.getByText('缺货1袋').first().click();
  await view.getByText('已补发').click();
  expect(press.mock.calls).toEqual([['replenishInfo', { pic: 'a.png', status: 390, status_name: '已补发' }]]);
});
