/*
 * Renders the tag components and checks what reaches the page: computed colours, positions and
 * text. The theme isn't provided, so names of colours resolve to the default theme.
 */
import { Text, View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { Tags } from './Tag';
import { TagText } from './TagText';
import { WordMix, type WordPiece } from './WordMix';

test('a tag shows the colours of its record and tells its press', async () => {
  const press = vi.fn();
  const data = [
    { name: '加急', style: { bg_color: '$primary_color', border_color: 'red' } },
    { name: '冷冻' },
  ];
  const view = await screen(
    <View testID="page">
      <Tags data={data} onPress={press} tagStyle={{ backgroundColor: 'blue' }} />
      <Tags data={[]} />
    </View>,
  );
  const lookOf = (name: string) => {
    // The text's parent is the box that carries the background and the border.
    const box = view.getByText(name).element().parentElement as Element;
    const { backgroundColor, borderTopWidth } = getComputedStyle(box);
    return [backgroundColor, borderTopWidth];
  };
  await expect.element(view.getByText('加急')).toBeVisible();
  // The record's colour wins over the blue of `tagStyle`, and a border colour alone is enough to
  // get a border of 1.
  expect(lookOf('加急')).toEqual(['rgb(48, 114, 246)', '1px']);
  // With no colours of its own, the second tag falls back to `tagStyle`.
  expect(lookOf('冷冻')).toEqual(['rgb(0, 0, 255)', '0px']);
  await view.getByText('冷冻').click();
  expect(press.mock.calls).toEqual([[data[1], 1]]);
  // Two rows were rendered, but the empty one adds no element.
  expect(view.getByTestId('page').element().children).toHaveLength(1);
});

test('a text leaves room for its tags on the first line only', async () => {
  const view = await screen(
    <TagText tags={{ name: '加急' }} lineHeight={20} style={{ fontSize: 16 }}>
      <Text>第一行</Text>
      {'\n'}
      <Text>第二行</Text>
    </TagText>,
  );
  const boxOf = (text: string) => view.getByText(text, { exact: true }).element().getBoundingClientRect();
  await expect.element(view.getByText('第二行', { exact: true })).toBeVisible();
  // The hidden copy of the name takes the paragraph's font size: two characters of 16 make 32, and
  // the blank after them pushes the text beyond that.
  expect(boxOf('第一行').left).toBeGreaterThan(32);
  // The second line starts at the left edge, exactly one `lineHeight` of 20 lower.
  expect(boxOf('第二行')).toMatchObject({ left: 0, top: boxOf('第一行').top + 20 });
});

test('a mixed text leaves out what it has no drawing for', async () => {
  // The video has no drawing. The third piece is dropped although it has an `imgDom`, because its
  // blank `imgUrl` counts as empty.
  const data: WordPiece[] = [
    { wordType: 'text', content: '完成' },
    { wordType: 'video', content: '影片' },
    { wordType: 'image', imgUrl: ' ', imgDom: <Text>图一</Text> },
    { wordType: 'image', imgUrl: 'a.png', imgDom: <Text>图二</Text> },
    { wordType: 'text', content: '三单' },
  ];
  const view = await screen(
    <View testID="page">
      <WordMix data={data} textImageOffset="、" />
    </View>,
  );
  await expect.element(view.getByText('图二')).toBeVisible();
  // The offset follows each of the two texts but not the picture.
  expect(view.getByTestId('page').element().textContent).toBe('完成、图二三单、');
});
