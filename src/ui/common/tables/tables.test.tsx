/*
 * Draws both tables in a real page and reads the result from positions on the screen and computed
 * styles. The plain table is checked for its fixed first column, the sortable one for row order,
 * sort marks and width. The texts in the data double as handles for finding rows and headers.
 */
import { expect, test } from 'vitest';
import { screen } from '#dev/testing';
import { Text, View } from '../primitives';
import { SortableTable } from './SortableTable';
import { Table } from './Table';

test('the first column stays while the others scroll, row beside row', async () => {
  // Ten columns of at least 100 each need 1000, far more than the page is wide, so there is
  // something to scroll.
  const data = ['row 0', 'row 1'].map(name => [name, ...Array.from({ length: 9 }, (_, x) => `${name}/${x}`)]);
  const view = await screen(<Table data={data} renderItem={({ item }) => <Text>{item}</Text>} />);
  const box = (text: string) => view.getByText(text, { exact: true }).element().getBoundingClientRect();
  await expect.element(view.getByText('row 1/0')).toBeVisible();
  expect(box('row 1').y).toBe(box('row 1/0').y);
  const before = box('row 1').x;
  view.getByText('row 1/8').element().scrollIntoView();
  // Scrolling moves by whole pixels, a text's width has fractions.
  await expect.poll(() => box('row 1/8').right).toBeLessThan(376);
  expect(box('row 1').x).toBe(before);
});

const cells = (...contents: (string | number)[]) => contents.map(content => ({ content }));

test('a press on a header sorts its column; a further one turns the order round', async () => {
  const view = await screen(
    <SortableTable
      data={[
        [
          { content: '商户' },
          { content: '件数', sort_type: 'number' },
          { content: '日期', sort_type: 'date' },
        ],
        cells('甲', 9, '2024-07-12'),
        cells('乙', '--', '2024-07-03'),
        cells('丙', 105, ''),
        cells('丁', 42, '2024-07-03'),
      ]}
    />,
  );
  const press = async (header: string) => {
    await view.getByText(header).click();
    // Sorts the names by their height on the screen, so the result is the row order that a reader
    // sees.
    return ['甲', '乙', '丙', '丁']
      .map(name => ({ name, y: view.getByText(name).element().getBoundingClientRect().y }))
      .sort((a, b) => a.y - b.y)
      .map(({ name }) => name)
      .join('');
  };
  // Each mark's opacity is set on the element around its svg; the two sortable headers give four
  // values.
  const marks = () =>
    [...document.querySelectorAll('svg')].map(svg => getComputedStyle(svg.parentElement as Element).opacity);

  // The first press sorts downwards: 105, 42, 9. The '--' is no number and stays last in both
  // directions.
  expect(await press('件数')).toBe('丙丁甲乙');
  expect(marks()).toEqual(['1', '0.3', '1', '1']);
  expect(await press('件数')).toBe('甲丁丙乙');
  // The two equal dates keep the order of the data, 乙 before 丁, although the sort before had them
  // the other way round. The empty date stays last.
  expect(await press('日期')).toBe('甲乙丁丙');
  expect(await press('日期')).toBe('乙丁甲丙');
  // This header has no `sort_type`: pressing it brings back the order of the data and clears the
  // faded mark.
  expect(await press('商户')).toBe('甲乙丙丁');
  expect(marks()).toEqual(['1', '1', '1', '1']);
});

test('up to four columns share the room that the page has', async () => {
  const view = await screen(
    <View style={{ marginHorizontal: 30 }}>
      <SortableTable data={[cells('商户', '件数', '日期')]} />
    </View>,
  );
  const end = () => view.getByText('日期').element().getBoundingClientRect().right;
  // The cell's inner space lies beyond the text.
  await expect.poll(end).toBe(375 - 30 - 5);
});
