/*
 * Renders the order cards in a browser-like screen and checks what a user reads and what the
 * callbacks receive. The cases cover folding, price texts, pressing a status and copying a row's
 * value. Each callback is a mock, whose whole list of calls is compared, so an extra call fails as
 * well as a missing one.
 */
import { expect, test, vi } from 'vitest';
import { View } from '#/ui/common/primitives';
import { screen } from '#dev/testing';
import { HumpPrice } from './HumpPrice';
import { Order } from './Order';
import { OrderDetail } from './OrderDetail';
import { OrderGood } from './OrderGood';

/**
 * Four lines are one more than Order shows when folded, so the last, "面粉", is the one that comes
 * and goes.
 */
const lines = ['胡萝卜', '白菜', '鲈鱼', '面粉'].map(name => ({ name, price: 1 }));

test('an order of more than three lines unfolds without being pressed itself', async () => {
  // Two mocks, because the fold button lies inside the pressable card and its press must not count
  // as one on the card.
  const [press, fold] = [vi.fn(), vi.fn()];
  const view = await screen(
    <View>
      <Order data={{ order_item: lines }} onPress={press} onPressFoldBtn={fold} />
      <Order data={{ order_item: lines.slice(0, 3) }} />
    </View>,
  );
  // Both orders show their third line, so `nth(1)` picks the one in the second order.
  await expect.element(view.getByText('鲈鱼').nth(1)).toBeVisible();
  await expect.element(view.getByText('面粉')).not.toBeInTheDocument();
  // The text is found once, since the order of exactly three lines has no fold button.
  await view.getByText('展示完整订单信息').click();
  await expect.element(view.getByText('面粉')).toBeVisible();
  await view.getByText('收起').click();
  // The callback gets the new state: false on unfolding, then true on folding again.
  expect(fold.mock.calls).toEqual([[false], [true]]);
  expect(press).not.toHaveBeenCalled();
});

test.for([
  [12, '¥ 12.00'],
  ['8.5', '¥ 8.5'],
  [undefined, ''],
] as const)('the price %s reads "%s"', async ([price, text]) => {
  const view = await screen(
    <View testID="price">
      <HumpPrice price={price} />
    </View>,
  );
  await expect.poll(() => view.getByTestId('price').element().textContent).toBe(text);
});

test('the status of ordered goods is pressed only where it leads somewhere', async () => {
  const press = vi.fn();
  const status = { desc: '缺货', label: '已补发' };
  // Differs from `status` by its `jump_content`, which is what makes a status pressable.
  const leading = { ...status, label: '补发中', jump_content: 'ViewReplenish' };
  const view = await screen(
    <View>
      <OrderGood data={{ status }} onPressStatus={press} />
      <OrderGood data={{ status: leading }} onPressStatus={press} />
    </View>,
  );
  await view.getByText('缺货: 已补发').click();
  await view.getByText('缺货: 补发中').click();
  // Both statuses were pressed, yet only the second has somewhere to lead.
  expect(press.mock.calls).toEqual([[leading]]);
});

test('a row of an order, alone or in a group, hands over the value to copy', async () => {
  const press = vi.fn();
  // Two rows that differ only in their value, one for each shape that a card's detail may take.
  const [row, grouped] = ['1', '2'].map(value => ({ title: '编号', value, btn_type: 'clip' }));
  const view = await screen(
    <OrderDetail
      data={[{ detail: [row] }, { detail: [{ title: '运单', detail: [grouped] }] }]}
      onPressBtn={press}
    />,
  );
  await view.getByText('复制').first().click();
  await view.getByText('复制').last().click();
  expect(press.mock.calls).toEqual([[{ item: row }], [{ item: grouped }]]);
});
