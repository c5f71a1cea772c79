/*
 * Renders Good on a screen to check the measured height of its tags in both states, and which
 * handler a press reaches.
 */
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { Good } from './Good';

const tags = ['常购', '销量第一', '次日达', '四川产地', '冷链配送', '整件更省', '限时', '新品', '可退换'];
const data = { title: '胡萝卜', tags: tags.map(name => ({ name })) };

test('tags unfold to the lines that the page asks for, and fold again', async () => {
  const view = await screen(<Good data={data} style={{ width: 280 }} />);
  const heightOfTags = () => {
    // Climbs from the text to the box with the animated height, so it depends on how deeply Tags
    // nests its elements.
    const line = view.getByText('常购').element().parentElement?.parentElement;
    return line?.parentElement?.getBoundingClientRect().height;
  };
  // Good starts folded with two lines by default, hence "展开" first and 14 + 10 + 14 = 38. Polling
  // waits out the animation.
  for (const [button, height] of [
    ['展开', 38],
    ['收起', 16],
  ] as const) {
    await view.getByRole('button', { name: button }).click();
    await expect.poll(heightOfTags).toBe(height);
  }
});

test('a button tells of its own press only; beside the texts there is room for one', async () => {
  const [card, button] = [vi.fn(), vi.fn()];
  const btns = [{ label: '查看记录' }, { label: '再次调价' }];
  const handlers = { btns, onPress: card, onPressBtn: button };
  const view = await screen(
    <>
      <Good data={{ title: '胡萝卜' }} {...handlers} />
      <Good data={{ title: '小白菜' }} {...handlers} btnPositon="right" />
    </>,
  );
  await view.getByText('再次调价').click();
  await view.getByText('查看记录').last().click();
  // The last "查看记录" belongs to the second card, whose single button has index 0.
  expect(button.mock.calls).toEqual([
    [btns[1], 1],
    [btns[0], 0],
  ]);
  expect(card).not.toHaveBeenCalled();
  await view.getByText('小白菜').click();
  expect(card).toHaveBeenCalledOnce();
});
