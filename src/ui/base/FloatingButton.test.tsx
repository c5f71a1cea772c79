/*
 * Checks how labels are cut, that a button without a type stays empty, and that presses arrive.
 */
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { FloatingButton } from './FloatingButton';

test('a floating button shows three characters and takes presses', async () => {
  const press = vi.fn();
  const view = await screen(
    <>
      <FloatingButton type="light" text="回到顶部" onPress={press} />
      <FloatingButton text="none" />
    </>,
  );
  // An exact match fails if the fourth character is still there.
  await view.getByText('回到顶', { exact: true }).click();
  expect(view.getByText('none').query()).toBeNull();
  expect(press.mock.calls).toEqual([[]]);
});
