/*
 * Checks in a browser which text a badge shows and which size its box gets, from the dot over the
 * single digit to the wider pill.
 */
import { View } from 'react-native';
import { expect, test } from 'vitest';
import { screen } from '#dev/testing';
import { Badge, type BadgeProps } from './Badge';

// Props, shown text and exact width; an undefined width stands for a pill, which must merely be
// wider than 16.
test.for<[BadgeProps, string, number | undefined]>([
  [{}, '', 8],
  [{ text: '' }, '', 8],
  [{ text: 0 }, '0', 16],
  [{ text: 5, overflowCount: 3 }, '3+', 16],
  [{ text: 120, overflowCount: 99 }, '99+', undefined],
  [{ text: 120 }, '120', undefined],
  [{ text: -1 }, '-1', undefined],
])('a badge with %j shows "%s"', async ([props, text, width]) => {
  // A parent without width shows that the badge takes its size from its own content.
  const view = await screen(
    <View testID="corner" style={{ width: 0 }}>
      <Badge {...props} />
    </View>,
  );
  await expect.element(view.getByTestId('corner')).toBeInTheDocument();
  const badge = view.getByTestId('corner').element().firstElementChild?.firstElementChild as HTMLElement;
  expect(badge).toHaveTextContent(text);
  if (width) expect(badge.offsetWidth).toBe(width);
  else expect(badge.offsetWidth).toBeGreaterThan(16);
  expect(badge.offsetHeight).toBe(text ? 16 : 8);
});
