/*
 * Renders a real chart, drags a finger from the second category to the third and compares the
 * `onPress` calls, the bar opacities and the tooltip texts. The line stands first in `option` and
 * on the second axis, so series order and axis choice are both exercised.
 */
import { expect, test, vi } from 'vitest';
import { drag, screen } from '#dev/testing';
import { Chart, type ChartOption } from '.';

const option: ChartOption = {
  xAxis: { data: ['周一', '周二', '周三'], boundaryGap: 20 },
  yAxis: [{ min: 0, max: 100 }, {}],
  series: [
    { type: 'line', name: '商户', data: [3, 5, 4], yAxisIndex: 1 },
    { type: 'bar', name: '金额', data: ['20.50', '80.00', '60.00'], color: 'blue' },
  ],
  tooltip: { formatter: value => `${value}个` },
};

test('a finger drawn across two axes highlights one bar after the other and shows its values', async () => {
  const onPress = vi.fn();
  const view = await screen(<Chart option={option} onPress={onPress} />);
  const bars = () => [...document.querySelectorAll('rect')].map(bar => bar.getAttribute('opacity'));
  await vi.waitFor(() => expect(bars()).toEqual(['0.5', '0.5', '0.5']));
  await drag(view.getByText('周二'), { x: 200, y: 30 }, 'finger');
  expect(onPress.mock.calls.map(([{ index, xAxis }]) => [index, xAxis])).toEqual([
    [1, '周二'],
    [2, '周三'],
  ]);
  // The bar's value precedes the line's because `layOut` puts bars first.
  expect(onPress.mock.lastCall?.[0].series.map(({ value }: { value: unknown }) => value)).toEqual([
    '60.00',
    4,
  ]);
  expect(bars()).toEqual(['0.5', '0.5', '1']);
  await expect.element(view.getByText('金额: 60.00个')).toBeVisible();
  await expect.element(view.getByText('商户: 4个')).toBeVisible();
  // Sorting the series in place would make '金额' the first name here.
  expect(option.series[0].name).toBe('商户');
});
