/*
 * Measures real cell boxes in a browser to check the arithmetic of shares, gaps and lines. The
 * boxes helper renders a grid of known width and returns rounded positions, which the first two
 * tests compare with numbers worked out by hand.
 */
import { View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { GridItem } from './GridItem';
import { GridLayout, type GridLayoutProps } from './GridLayout';

/** Left, top and width of the cells' boxes in a grid that is 320 wide and lies 20 below the top. */
async function boxes(props: GridLayoutProps, cells: number) {
  const view = await screen(
    <View style={{ width: 320, marginTop: 20 }}>
      <GridLayout {...props}>
        {Array.from({ length: cells }, (_, index) => `cell ${index}`).map(text => (
          <GridItem key={text} text={text} />
        ))}
      </GridLayout>
    </View>,
  );
  await expect.element(view.getByText('cell 0')).toBeVisible();
  return view
    .getByText(/cell/)
    .elements()
    .map(text => {
      // The text's parent is the visible box, without the gap around it.
      const { x, y, width } = (text.parentElement as Element).getBoundingClientRect();
      return [x, y, width].map(Math.round);
    });
}

/**
 * The browser gives one value when all sides agree, otherwise top, right, bottom and left in that
 * order.
 */
const lineWidths = (element: Element | null) => element && getComputedStyle(element).borderWidth;

test('cells take equal shares of the rows, also in a short last row', async () => {
  const cells = await boxes({}, 6);
  expect(cells.slice(0, 4)).toEqual([0, 80, 160, 240].map(x => [x, 20, 80]));
  expect(cells.slice(4)).toEqual([0, 80].map(x => [x, 64, 80]));
});

test('gaps lie around the columns and between the rows, and take the place of lines', async () => {
  // Of 320, 8 go to the left edge; the other 312 make three shares of 104, so boxes start at 8,
  // 112 and 216. The second row lies 44 + 8 lower, at 72.
  expect(await boxes({ columnNum: 3, gutter: 8, border: 1 }, 4)).toEqual([
    [8, 20, 96],
    [112, 20, 96],
    [216, 20, 96],
    [8, 72, 96],
  ]);
  expect(lineWidths(document.querySelector('[dir=auto]')?.parentElement ?? null)).toBe('0px');
});

test('lines form a closed net; cells report their presses', async () => {
  const press = vi.fn();
  const view = await screen(
    <GridLayout border={2}>
      <GridItem text="cell" onPress={press} />
    </GridLayout>,
  );
  await view.getByText('cell').click();
  expect(press.mock.calls).toEqual([[]]);
  const box = view.getByText('cell').element().parentElement;
  expect(lineWidths(box)).toBe('0px 2px 2px 0px');
  // The grid's own box adds the top and left lines that the cells leave out.
  expect(lineWidths(box?.parentElement?.parentElement ?? null)).toBe('2px 0px 0px 2px');
});
