/*
 * Checks in a real browser where `ImageSelect` puts its pictures, what a press on them hits and
 * how examples open. `Pictures` plays the owner that keeps the list, and the pictures carry their
 * names inside their data addresses. So `names` and `placeOf` can read from the page which picture
 * stands where.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { screen } from '#dev/testing';
import { ImageSelect, type ImageSelectProps } from './ImageSelect';

/**
 * The name becomes the `id` of the path, which `names` finds again after decoding `src`.
 */
const picture = (name: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9"><path id="${name}" d="M0 0h9v9H0z"/></svg>`)}`;

/**
 * The list and its handlers stand after the spread, so a test can't replace them. The width of 343
 * is what the expected places are reckoned from.
 */
function Pictures(props: ImageSelectProps) {
  const [images, setImages] = useState(['a', 'b', 'c'].map(picture));
  return (
    <View testID="page" style={{ width: 343, paddingTop: 20 }}>
      <ImageSelect
        {...props}
        imageArray={images}
        onUpload={() => setImages([...images, picture('new')])}
        onDelete={({ index }) => setImages(images.filter((_, place) => place !== index))}
      />
    </View>
  );
}

const names = () =>
  [...document.querySelectorAll('img')].map(({ src }) => /id="(\w+)"/.exec(decodeURIComponent(src))?.[1]);
/**
 * Rounded, since tile widths are fractions of a pixel.
 */
const placeOf = (name: string) => {
  const { x, y } = document.querySelectorAll('img')[names().indexOf(name)].getBoundingClientRect();
  return [Math.round(x), Math.round(y)];
};

test('pictures fill their lines after the examples; the last tile asks for more up to the limit', async () => {
  const press = vi.fn();
  const imageExample = ['one', 'two'].map(name => ({ pic: picture(name) }));
  const view = await screen(<Pictures imageExample={imageExample} maxCount={4} onPress={press} />);
  const add = view.getByText('最多4张');
  await expect.element(add).toBeVisible();
  const [left, top] = placeOf('one');
  // Lines are longer than the room by one gap: (343 + 12) / 4 = 88.75 per place, less the gap of
  // 12 leaves 76.75 for the picture.
  const step = 76.75 + 12;
  // With two examples in front, "b" is fourth in the first line and "c" begins the second. Tiles
  // are square, so the step down equals the step across.
  expect(placeOf('b')).toEqual([Math.round(left + 3 * step), top]);
  expect(placeOf('c')).toEqual([left, Math.round(top + step)]);

  await add.click();
  await expect.element(add).not.toBeInTheDocument();
  // Examples have no cross, so the second cross belongs to "b".
  await view.getByLabelText('删除').nth(1).click();
  await expect.element(add).toBeVisible();
  expect(names()).toEqual(['one', 'two', 'a', 'c', 'new']);
  expect(press).not.toHaveBeenCalled();
});

test('a press at the lower edge of a picture does not delete the one below', async () => {
  const press = vi.fn();
  const view = await screen(<Pictures lineCount={1} space={12} onPress={press} />);
  await expect.element(view.getByText('上传图片')).toBeInTheDocument();
  const { right, bottom } = document.querySelectorAll('img')[0].getBoundingClientRect();
  // The next picture's cross reaches up through the gap of 12 and no further, so 8 above this
  // lower edge still belongs to "a".
  await view.getByTestId('page').click({ position: { x: right - 8, y: bottom - 8 } });
  expect(press.mock.calls).toEqual([[{ item: picture('a'), index: 0 }]]);
  expect(names()).toEqual(['a', 'b', 'c']);
});

test('an example opens large at its place, a tap closes it', async () => {
  const imageExample = ['one', 'two'].map(name => ({ pic: picture(name), bottom_text: `例${name}` }));
  const view = await screen(<ImageSelect imageExample={imageExample} showUpload={false} />);
  await view.getByText('例two').click();
  await expect.element(page.getByText('2/2')).toBeVisible();
  await page.getByRole('dialog').click();
  await expect.element(page.getByText('2/2')).not.toBeInTheDocument();
  await expect.element(view.getByText('上传图片')).not.toBeInTheDocument();
});
