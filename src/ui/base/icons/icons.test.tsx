import { expect, test } from 'vitest';
import { screen } from '#dev/testing';
import { Icon } from './Icon';
import { InterfaceIcon } from './InterfaceIcon';
import { type IconName, iconSvgMap } from './iconSvgMap';
import { interfaceIcons } from './interfaceIcons';

test('every name has a drawing that takes the colour of its root', () => {
  expect(Object.keys(iconSvgMap)).toHaveLength(70);
  expect(Object.keys(interfaceIcons)).toHaveLength(61);
  for (const text of [...Object.values(iconSvgMap), ...Object.values(interfaceIcons)])
    expect(text).toMatch(/<path d="M[^"]{10,}"( fill-rule="nonzero")?><\/path>/);
});

test('icons take their size and colour from their properties, and an unknown one keeps its place', async () => {
  await screen(
    <>
      <Icon icon="icon_plus_outlined" size="md" width={30} />
      <Icon icon={'icon_missing' as IconName} />
      <InterfaceIcon icon="icon_up_outlined" size="20" color="" />
    </>,
  );
  await expect.poll(() => document.querySelectorAll('svg')).toHaveLength(3);
  const drawn = [...document.querySelectorAll('svg')].map(svg => {
    const { width, height } = svg.getBoundingClientRect();
    return [width, height, svg.getAttribute('viewBox'), getComputedStyle(svg).fill];
  });
  expect(drawn).toEqual([
    [30, 20, '0 0 1024 1024', 'rgb(51, 51, 51)'],
    [16, 16, null, 'rgb(51, 51, 51)'],
    [24, 24, '0 0 48 48', 'rgb(24, 144, 255)'],
  ]);
});
