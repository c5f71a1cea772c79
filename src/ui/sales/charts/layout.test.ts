/*
 * Checks the pure geometry of axes, categories and pies without rendering. The plot is a square of
 * 100 with its corner at 0, so expected places read like percentages from the top or left.
 */
import { expect, test } from 'vitest';
import { layOut } from './layout';
import type { SeriesOption, ValueAxis } from './option';
import { layOutPie } from './pie';

const plot = { x1: 0, x2: 100, y1: 0, y2: 100 };
const line = (...data: (number | string)[]): SeriesOption => ({ type: 'line', data });

// `lastAt` is the height of the last value. In the second row, steps of 30 from 100 need four
// divisions and end at -20, so 40 lies halfway, at 50. Equal values of 5 get an axis down to 0,
// and zeros one from 0 to 1.
test.for<[ValueAxis, (number | string)[], labels: number[], lastAt: number]>([
  [{ min: 0, max: 100, interval: 20 }, [0, 75], [100, 80, 60, 40, 20, 0], 25],
  [{ min: 0, max: 100, interval: 30 }, [0, 40], [100, 70, 40, 10, -20], 50],
  [{}, [3, 9, '6'], [9, 7.8, 6.6, 5.4, 4.2, 3], 50],
  [{ min: 0, max: 1.1, interval: 0.55 }, [1.1], [1.1, 0.55, 0], 0],
  [{ interval: 0 }, [0, 0], [1, 0.8, 0.6, 0.4, 0.2, 0], 100],
  [{}, [5, 5], [5, 4, 3, 2, 1, 0], 0],
])('the axis %j over %j has the labels %j', ([axis, data, labels, lastAt]) => {
  // Frozen, so that filling in a missing `min` or `max` on the caller's axis would throw.
  const given = Object.freeze({ ...axis });
  const { scales, yOf } = layOut(plot, [line(...data)], { data: data.map(String) }, [given]);
  expect(scales[0].ticks.map(({ value }) => value)).toEqual(labels);
  expect(yOf(data[data.length - 1])).toBeCloseTo(lastAt);
});

test('the nearest category is under the finger, also beside the plot', () => {
  const at = (count: number, boundaryGap?: number) => {
    const { categoryAt, xOf } = layOut(
      plot,
      [],
      { data: Array.from({ length: count }, String), boundaryGap },
      [{}],
    );
    // With three categories and no gap the step is 50: 30 rounds to category 1, and 500 is held at
    // 2. A gap of 20 makes the step 30, so 30 falls to category 0.
    return [-20, 30, 64, 500].map(categoryAt).concat(xOf(0));
  };
  expect(at(3)).toEqual([0, 1, 1, 2, 0]);
  expect(at(3, 20)).toEqual([0, 0, 1, 2, 20]);
  expect(at(1)).toEqual([0, 0, 0, 0, 50]);
});

const pie = { type: 'pie', radius: ['0%', '100%'], gap: 0 } as const;

test('a pie leaves its data alone and draws the largest item first, also a single one', () => {
  // Sorting a frozen array in place throws, so this holds `layOutPie` to a copy.
  const data = Object.freeze([{ value: 0 }, { value: '30' }, { value: 100 }]);
  const { sectors, total } = layOutPie({ ...pie, data }, plot);
  expect(total).toBe(130);
  expect(sectors.map(({ item, path }) => [item.value, Boolean(path)])).toEqual([
    [100, true],
    ['30', true],
    [0, false],
  ]);
  // A single item spans 360 degrees, and its circle is drawn as two half arcs by way of (50, 100).
  // Rounding removes floating point remains from the path.
  const [whole] = layOutPie({ ...pie, data: [{ value: 1 }] }, plot).sectors;
  expect(whole.path?.replace(/\d+\.\d+/g, part => String(Math.round(Number(part))))).toContain(
    'L50,0A50,50 0 0 1 50,100A50,50 0 0 1 50,0',
  );
});

// The small items crowd together and have to be pushed apart by 38, the height of two text lines
// with their gaps. That distance holds before scaling; the bounds are checked after it.
test.each([false, true])('labels on one side keep their distance (antiClock: %s)', antiClock => {
  const data = [40, 30, 5, 4, 3, 2].map(value => ({ value }));
  const { sectors, transform } = layOutPie({ ...pie, data, antiClock, label: [] }, plot);
  for (const side of [true, false]) {
    const heights = sectors.filter(({ isRight }) => isRight === side).map(({ leader }) => leader[2].y);
    const sorted = heights.sort((a, b) => a - b);
    for (const [index, y] of sorted.entries()) {
      if (index > 0) expect(y - sorted[index - 1]).toBeGreaterThanOrEqual(38 - 1e-9);
      // Scaled, both lines of every label lie within the plot.
      const [above, below] = [y - 19, y + 19].map(edge => edge * transform[3] + transform[5]);
      expect(above).toBeGreaterThanOrEqual(-1e-9);
      expect(below).toBeLessThanOrEqual(100 + 1e-9);
    }
  }
});
