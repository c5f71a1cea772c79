/*
 * Measures the tag of each segment to learn where the segment lies. In a width of 104, two
 * segments with a gap of 4 share 100, so their widths read as percentages.
 */
import { Text, View } from 'react-native';
import { expect, test } from 'vitest';
import { screen } from '#dev/testing';
import { Progress, type ProgressProps } from './Progress';

type Places = [value: string, left: number, width: number][];

// A total of 200 gives 50 a quarter, 26 of 104. With a total of 40 it fills the bar and no more.
// '?' weighs 1 beside 3, hence 25 and 75.
test.for<[ProgressProps, Places]>([
  [
    { total: 0, data: [{ value: 30 }, { value: 70 }] },
    [
      ['30', 0, 30],
      ['70', 34, 70],
    ],
  ],
  [{ total: '200', data: { value: 50 } }, [['50', 0, 26]]],
  [{ total: 40, data: { value: 50 } }, [['50', 0, 104]]],
  [
    { data: [{ value: '?' }, { value: 3 }] },
    [
      ['?', 0, 25],
      ['3', 29, 75],
    ],
  ],
  // What comes last lies on top.
  [
    { total: 100, absolute: true, data: [{ value: 25 }, { value: 150 }] },
    [
      ['150', 0, 104],
      ['25', 0, 26],
    ],
  ],
])('%j is drawn in its shares', async ([props, places]) => {
  const view = await screen(
    <View style={{ width: 104 }}>
      <Progress {...props} renderTag={({ value }) => <Text>{value}</Text>} />
    </View>,
  );
  const tags = view.getByText(/./);
  await expect.element(tags.first()).toBeVisible();
  const drawn = tags.elements().map(tag => {
    const { left, width } = tag.getBoundingClientRect();
    return [tag.textContent, left, width];
  });
  expect(drawn).toEqual(places);
});
