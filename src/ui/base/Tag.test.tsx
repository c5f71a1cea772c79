/*
 * Renders `Tag` under a theme with a known warning colour and checks the label's colour and the
 * box's style for each type.
 */
import { expect, test } from 'vitest';
import { screen } from '#dev/testing';
import { Tag, type TagProps } from './Tag';
import { WithTheme } from './theme';

// The 10px corners are half of the tag's height, and `right` leaves the two left corners square.
test.for<[TagProps, object, string]>([
  [{}, { backgroundColor: '#FF0000', borderRadius: '2px' }, '#FFFFFF'],
  [
    { type: 'light', radius: 'full' },
    { backgroundColor: 'rgba(255, 0, 0, 0.2)', borderRadius: '10px' },
    '#FF0000',
  ],
  [{ type: 'plain', radius: 'right' }, { borderColor: '#FF0000', borderRadius: '0 10px 10px 0' }, '#FF0000'],
  [{ type: 'pure', radius: 6, width: 60 }, { borderRadius: '6px', width: '60px' }, '#8C8C8C'],
])('a tag with %j follows the theme', async ([props, style, color]) => {
  const view = await screen(
    <WithTheme value={{ warning_color: '#FF0000' }}>
      <Tag {...props}>新品</Tag>
    </WithTheme>,
  );
  const label = view.getByText('新品');
  await expect.element(label).toHaveStyle({ color });
  // The coloured box is the label's direct parent, inside the outer view.
  expect(label.element().parentElement).toHaveStyle(style as Record<string, string>);
});
