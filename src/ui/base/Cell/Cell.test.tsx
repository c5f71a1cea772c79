/*
 * Draws cells and groups on a real layout and checks what can be measured: sizes, colours,
 * positions, text and presses. The cases fix the order in which a cell's own props, its group and
 * its style overrides win, and the room that titles and values leave each other.
 */
import { Text, View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { Cell } from './Cell';
import { CellGroup } from './CellGroup';

test('a cell takes its own size before that of its group, and is small without either', async () => {
  const view = await screen(
    <View>
      <Cell title="alone" />
      <CellGroup size="lg">
        <Cell title="of a large group" />
        <Cell title="small in it" size="sm" styles={{ titleText: { color: 'red', fontSize: 30 } }} />
      </CellGroup>
      <CellGroup size="sm">
        <Cell title="large in it" size="lg" />
      </CellGroup>
      <CellGroup>
        <Cell title="natural" titleWidthType="auto" titleWidth={200} />
      </CellGroup>
    </View>,
  );
  // Title, font size and width; 86 and 98 are the cell's default title widths for small and large.
  const looks = [
    ['alone', '14px', 86],
    ['of a large group', '16px', 98],
    ['small in it', '14px', 86],
    ['large in it', '16px', 98],
  ] as const;
  // "small in it" overrides its font size with 30 and must still show 14, since the size decides
  // the font.
  for (const [title, fontSize, width] of looks) {
    await expect.element(view.getByText(title)).toHaveStyle({ fontSize, width: `${width}px` });
  }
  // The colour from the same override does come through.
  await expect.element(view.getByText('small in it')).toHaveStyle({ color: 'rgb(255, 0, 0)' });
  // An automatic width ignores the `titleWidth` of 200.
  expect(view.getByText('natural').element().clientWidth).toBeLessThan(60);
});

test('values keep inside the row beside titles of any length', async () => {
  const long = '请从东门进入，装卸区在三号楼后面，到达后先在门岗登记并领取临时通行证';
  const view = await screen(
    <View>
      <Cell title="备注" value={long} rightIcon="icon_right_outlined" />
      <Cell title={long} titleWidthType="auto" value="2024-05-20 10:30" />
    </View>,
  );
  const time = view.getByText('2024-05-20 10:30');
  await expect.element(time).toBeVisible();
  expect(time.element().clientHeight, 'one line').toBeLessThan(24);
  // The long text appears twice, and the first match is the value of the first cell, not the title
  // of the second.
  for (const value of [view.getByText(long).first(), time]) {
    await expect.element(value).toBeVisible();
    const { left, right } = value.element().getBoundingClientRect();
    expect(right).toBeLessThanOrEqual(375 - 16);
    expect(right - left).toBeGreaterThan(80);
  }
});

test('only elements replace the columns, and a press anywhere on the row counts', async () => {
  const press = vi.fn();
  // Plain text is no element, so the columns must stay.
  const text = 'ignored';
  const view = await screen(
    <View testID="cells">
      <Cell title="title" value={0} subValue={0} onPress={press}>
        {text}
      </Cell>
      <Cell title="hidden" titleSlot={<Text>my title</Text>} valueSlot={<Text>my value</Text>} />
      <Cell title="hidden" onPress={press}>
        <Text>my row</Text>
      </Cell>
    </View>,
  );
  await view.getByText('title', { exact: true }).click();
  await view.getByText('my row').click();
  // One call for each pressed row, both without arguments.
  expect(press.mock.calls).toEqual([[], []]);
  // The two zeros show that 0 is drawn as a value. Neither "hidden" nor "ignored" may appear.
  await expect.element(view.getByTestId('cells')).toHaveTextContent(/^title00my titlemy valuemy row$/);
});

test('a group draws lines only between the cells that are there', async () => {
  const view = await screen(
    <CellGroup styles={{ divider: { height: 3 } }}>
      <Cell title="first" testID="first" />
      {null}
      {[2, 3].map(number => (
        <Cell key={number} title={`cell ${number}`} />
      ))}
    </CellGroup>,
  );
  const first = view.getByTestId('first');
  await expect.element(first).toBeVisible();
  // The dividers are siblings of the cells. The null child adds no line, and the mapped cells are
  // separated like the others.
  const children = first.element().parentElement?.children ?? [];
  expect(Array.from(children, child => child.clientHeight)).toEqual([48, 3, 48, 3, 48]);
});
