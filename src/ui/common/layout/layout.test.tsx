/*
 * Draws the bar and the grid in a browser and checks them by place, style and press. Positions are
 * read from bounding boxes, so the tests depend on the default gaps of the grid and on a screen
 * 375 wide.
 */
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { Text, TouchableOpacity, View } from '../primitives';
import { Grid } from './Grid';
import { NavigationBar } from './NavigationBar';

test('the bar reports its sides, keeps its title in the middle and takes its styles as properties', async () => {
  const left = vi.fn();
  const right = vi.fn();
  const view = await screen(
    <NavigationBar
      type="primary"
      title="取货"
      right="历史记录"
      titleStyle={{ fontSize: 20 }}
      onBack={left}
      onPressRight={right}
    />,
  );
  await view.getByRole('button', { name: '返回' }).click();
  await view.getByText('历史记录').click();
  expect([left.mock.calls.length, right.mock.calls.length]).toEqual([1, 1]);
  const title = view.getByText('取货');
  // Only the size is overridden; the white still comes from the `primary` styles.
  await expect.element(title).toHaveStyle({ fontSize: '20px', color: '#FFFFFF' });
  const { left: from, right: to } = title.element().getBoundingClientRect();
  // The arrow and the text at the right differ in width, so the title is centred only if both
  // sides get the same padding. A precision of 0 allows for less than half a pixel.
  expect((from + to) / 2).toBeCloseTo(375 / 2, 0);
});

test('a long title keeps clear of the text beside it', async () => {
  const view = await screen(
    <View style={{ width: 320 }}>
      <NavigationBar title="常购商品到货提醒设置" right="历史记录" />
    </View>,
  );
  const box = (text: string) => view.getByText(text).element().getBoundingClientRect();
  // Polled, because the title gets its final padding only after the sides have been measured.
  await expect.poll(() => box('历史记录').left - box('常购商品到货提醒设置').right).toBeGreaterThanOrEqual(0);
});

test('what stands at the left of the bar is an arrow, a text or nothing', async () => {
  const view = await screen(
    <>
      <NavigationBar left="取消" background="no element" />
      <NavigationBar left={<Text>close</Text>} showLeft={false} />
    </>,
  );
  await expect.element(view.getByText('取消')).toBeVisible();
  expect(view.getByText(/close|no element/).query()).toBeNull();
  // The first bar shows its text in place of the arrow, and the second hides its left side
  // altogether.
  expect(document.querySelector('svg')).toBeNull();
});

test('a short last row of a grid keeps the columns, and its empty cells take no presses', async () => {
  const press = vi.fn();
  const view = await screen(
    <Grid
      data={['a', 'b', 'c', 'd', 'e']}
      onPress={press}
      renderItem={name => (
        <View testID={name} style={{ height: 40 }}>
          <Text>{name}</Text>
        </View>
      )}
    />,
  );
  const box = (name: string) => view.getByTestId(name).element().getBoundingClientRect();
  await expect.element(view.getByTestId('e')).toBeVisible();
  expect([box('e').x, box('e').width]).toEqual([box('a').x, box('a').width]);
  // The second row starts 40 of height plus a gap of 12 below the first, which makes 52.
  expect([box('e').y - box('a').y, box('b').x - box('a').right]).toEqual([52, 12]);
  await view.getByTestId('e').click();
  // An empty cell has no text to find it by, so it is looked up by a point in the column of `b`
  // and the row of `e`.
  const empty = document.elementFromPoint(box('b').x + 5, box('e').y + 5) as HTMLElement;
  empty.click();
  expect(press.mock.calls).toEqual([['e', 4]]);
});

// The grid has no `onPress` here, yet a press on its cell must not count as one on the line around
// it.
test('a cell that does nothing keeps presses from what lies around the grid', async () => {
  const press = vi.fn();
  const view = await screen(
    <TouchableOpacity onPress={press}>
      <Text>line</Text>
      <Grid data={['a']} renderItem={name => <Text>{name}</Text>} />
    </TouchableOpacity>,
  );
  await view.getByText('a').click();
  expect(press).not.toHaveBeenCalled();
  await view.getByText('line').click();
  expect(press).toHaveBeenCalledTimes(1);
});
