/*
 * Checks how older icon names lead to drawings, and how both icon components draw them in the
 * browser.
 */
import { expect, test } from 'vitest';
import { screen } from '#dev/testing';
import { CommonIcon } from './CommonIcon';
import { Icon } from './Icon';
import { findDrawing } from './names';

// Several older names may share one drawing. An unknown name gives undefined and doesn't throw.
test.each([
  ['ic_radio', 'check_circle_filled'],
  ['arrow_right', 'right_outlined'],
  ['icon_arrow_right', 'right_outlined'],
  ['icon_close_2', 'wrong_circle_filled'],
  ['icon_statistics_2', 'trend_outlined'],
  ['nothing', undefined],
])('an older page finds %s as %s', (name, drawing) => {
  expect(findDrawing(name)).toBe(drawing);
});

test('icons are drawn in a colour of the theme and turned where they shall point', async () => {
  await screen(
    <>
      <CommonIcon name="ic_arrow_up" size={20} color="$primary_color" arrow="bottom" />
      <Icon name="crmIcon|ic_radio" size={16} color="green" />
      <Icon name="otherIcon|ic_radio" />
    </>,
  );
  // Three icons give two drawings, because Icon draws nothing for a set that it doesn't know.
  await expect.poll(() => document.querySelectorAll('svg')).toHaveLength(2);
  const [first, second] = document.querySelectorAll('svg');
  expect([first, second].map(svg => getComputedStyle(svg).fill)).toEqual([
    'rgb(48, 114, 246)',
    'rgb(0, 128, 0)',
  ]);
  expect(first.getBoundingClientRect().width).toBeCloseTo(20);
  // The turn lies on the view around the drawing, not on the svg itself.
  expect(first.parentElement?.style.transform).toBe('rotateZ(-180deg)');
});
