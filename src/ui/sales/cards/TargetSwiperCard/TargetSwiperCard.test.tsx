/*
 * Renders the swiper in a real page and checks what can be measured there: heights, colours,
 * widths and the click. Elements without text are found by their computed background, so each
 * colour used has to be unmistakable.
 */
import { expect, test, vi } from 'vitest';
import { Text } from '#/ui/common/primitives';
import { screen } from '#dev/testing';
import { TargetSwiperCard } from '.';

const target = { titleName: '下单目标', showMore: true, color: '#3072F6' };

test('a single target keeps no room for dots and can be opened', async () => {
  const click = vi.fn();
  const view = await screen(
    <>
      <TargetSwiperCard data={[target, target]} dotColor="#123456" />
      <Text>between</Text>
      <TargetSwiperCard data={[target]} dotColor="#123456" activeDotColor="#123456" onClick={click} />
      <Text>below</Text>
    </>,
  );
  await expect.element(view.getByText('below')).toBeVisible();
  const place = (text: string) => view.getByText(text).element().getBoundingClientRect();
  // The single swiper has to be over 20 lower than the pair above it, which has 24 more for dots.
  // Polling waits until the measured heights have replaced the first guess.
  await expect
    .poll(() => place('below').top - place('between').bottom)
    .toBeLessThan(place('between').top - 20);
  const dots = [...document.querySelectorAll('div')].filter(
    box => getComputedStyle(box).backgroundColor === 'rgb(18, 52, 86)',
  );
  // The pair colours only its inactive dot. The single one sets both colours, so any dot it drew
  // would be counted as well.
  expect(dots).toHaveLength(1);
  await view.getByText('查看详情').last().click();
  expect(click.mock.calls).toEqual([[target, 0]]);
});

test.each([
  [0, '12px'],
  ['0.25', '32.5%'],
  [1.7, '100%'],
  ['unknown', '12px'],
])('a share of %j fills %s of the bar', async (process, width) => {
  const view = await screen(<TargetSwiperCard data={[{ ...target, name: '金额', process }]} />);
  await expect.element(view.getByText('金额')).toBeVisible();
  const bar = [...document.querySelectorAll('div')].find(
    box => getComputedStyle(box).backgroundColor === 'rgb(48, 114, 246)',
  );
  // An inline width keeps its percent sign, while a computed one is in pixels.
  expect(bar?.style.width || getComputedStyle(bar as Element).width).toBe(width);
});
