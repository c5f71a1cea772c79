/*
 * Checks when the uploader offers its add cell, and what it tells its owner about presses and
 * deletions. The same three files serve the grid and the single type, and the owner's list must
 * stay as it was.
 */
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { Uploader, type UploaderFile } from './Uploader';

/**
 * A data URI, so the pictures need no request.
 */
const pixel = 'data:image/gif;base64,R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7';
/** The same picture may be in the list twice. */
const files: UploaderFile[] = [{ path: pixel }, { path: pixel, mime: 'video/mp4' }, { path: pixel }];
const [first, video, last] = files;

// With three files in the list, a limit of 3 is full, 4 leaves one place and 0 sets no limit.
test.each([
  { limit: 0, adds: true },
  { limit: 3, adds: false },
  { limit: 4, adds: true },
])('a grid takes another picture until it is full, %o', async ({ limit, adds }) => {
  const upload = vi.fn();
  const view = await screen(<Uploader fileList={files} limit={limit} onUpload={upload} />);
  await expect.element(view.getByLabelText('删除').first()).toBeVisible();
  const add = view.getByText('添加图片');
  expect(add.query() !== null).toBe(adds);
  if (adds) await add.click();
  // `[[]]` is one call without arguments.
  expect(upload.mock.calls).toEqual(adds ? [[]] : []);
});

test('a grid reports which picture was pressed or is to be deleted, and keeps its owner’s list', async () => {
  const [remove, preview] = [vi.fn(), vi.fn()];
  const view = await screen(<Uploader fileList={files} onDelete={remove} onPreview={preview} />);
  const badge = view.getByLabelText('删除').nth(1);
  await badge.click();
  // The second file is taken out, so the rest holds the first and the third, followed by the file
  // itself and its place, 1.
  expect(remove.mock.calls).toEqual([[[first, last], video, 1]]);
  expect(files).toHaveLength(3);
  // The play mark lies over the video and lets presses through.
  const tile = badge.element().parentElement as Element;
  const { x, y, width, height } = tile.getBoundingClientRect();
  expect([width, height]).toEqual([76, 76]);
  // Half of 76 is 38, so this is the middle of the tile, where the play mark lies. The lookup
  // passes over elements that take no pointer events and finds the picture's touchable beneath.
  (document.elementFromPoint(x + 38, y + 38) as HTMLElement).click();
  expect(preview.mock.calls).toEqual([[video, 1]]);
});

test('the single type shows the first picture, or a cell to add one', async () => {
  const [remove, upload] = [vi.fn(), vi.fn()];
  const view = await screen(
    <>
      <Uploader type="single" fileList={files} onDelete={remove} />
      <Uploader type="single" hint="门头照" onUpload={upload} />
    </>,
  );
  await view.getByText('删除').click();
  // The single type deletes the first file, and the others are still handed back.
  expect(remove.mock.calls).toEqual([[[video, last], first, 0]]);
  await view.getByText('门头照').click();
  expect(upload).toHaveBeenCalledOnce();
});
