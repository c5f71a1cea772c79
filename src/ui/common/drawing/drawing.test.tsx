/*
 * Checks the drawings by what ends up on the screen: the dashes of the ring, the texts of the
 * watermark and the positions on the bar. Figures out of range or not numeric are among the cases,
 * since the components must draw something sensible for them. The notice that switches the
 * watermark is tested apart, without rendering.
 */
import { expect, test, vi } from 'vitest';
import { on } from '#/platform/events';
import { screen } from '#dev/testing';
import { Text, TouchableOpacity, View } from '../primitives';
import { AreaProgress } from './AreaProgress';
import { PercentRing } from './PercentRing';
import { closeWaterMark, openWaterMark, WaterMark } from './WaterMark';

test('a ring is filled from nothing to the whole, whatever the figures say', async () => {
  await screen(
    [0.25, 1.2, -1, Number.NaN].map(percent => (
      <PercentRing key={percent} percent={percent} size={56} strokeWidth={3} />
    )),
  );
  await expect.poll(() => document.querySelectorAll('svg')).toHaveLength(4);
  // The filled share is the dash's part of dash and gap together. A ring with nothing filled has
  // no second circle; "0,1" stands in for it and gives 0.
  const filled = [...document.querySelectorAll('svg')].map(ring => {
    const [length, gap] = (
      ring.querySelectorAll('circle')[1]?.getAttribute('stroke-dasharray') ?? '0,1'
    ).split(',');
    return Number(length) / (Number(length) + Number(gap));
  });
  expect(filled).toEqual([0.25, 1, 0, 0]);
});

test('a watermark covers the corners of the screen and lets touches through', async () => {
  const press = vi.fn();
  const view = await screen(
    <>
      <TouchableOpacity onPress={press}>
        <Text>below</Text>
      </TouchableOpacity>
      <WaterMark open renderItem={(row, column) => <Text>{`${row}/${column}`}</Text>} />
      <WaterMark renderItem={() => <Text>closed</Text>} />
    </>,
  );
  // With the default 15 rows and 5 columns, counted from 0, the last text is "14/4", and there are
  // 15 * 5 = 75 in all.
  await expect.element(view.getByText('14/4')).toBeInTheDocument();
  expect(view.getByText(/\//).elements()).toHaveLength(75);
  expect(view.getByText('closed').query()).toBeNull();
  // The grid lies over this text, so the press arrives only because the grid takes no touches.
  await view.getByText('below').click();
  expect(press).toHaveBeenCalledOnce();
});

test('the watermark of the pages is switched by a notice', () => {
  const heard: unknown[] = [];
  // The name is written out, so changing the constant's value would fail here. The notices are
  // checked without waiting: they must arrive during the call.
  const end = on('LISTENER_WATER_MARK_CONFIG', notice => heard.push(notice));
  openWaterMark();
  closeWaterMark();
  end();
  expect(heard).toEqual([{ open: true }, { open: false }]);
});

// On two values each area is a third of the bar: 10 ends the first one, and 20, the last value,
// already fills it. "abc" counts as 0, halfway from -10 to 10, and so lies at 50.
test.each([
  [5, [10, 20], 0],
  [10, [10, 20], 100 / 3],
  ['15', [10, 20], 50],
  [20, [10, 20], 100],
  ['abc', ['-10', '10'], 50],
  [7, [10], 50],
  [42, [], 42],
  [142, [], 100],
])('the value %s on the scale %j lies at %d percent', async (curValue, valueList, percent) => {
  const view = await screen(
    <View testID="bar" style={{ width: 300 }}>
      <AreaProgress
        curValue={curValue}
        valueList={valueList}
        styles={{ curMarkInner: { borderWidth: 1 } }}
        renderValueTag={value => <Text>{`at ${value}`}</Text>}
      />
    </View>,
  );
  const bar = view.getByTestId('bar');
  await expect.element(bar).toBeVisible();
  const middle = (element: Element) => {
    const { x, width } = element.getBoundingClientRect();
    return x + width / 2;
  };
  // The border set through `styles` is there only to tell the knob's dot from the other views.
  const knob = [...bar.element().querySelectorAll('div')].find(
    part => getComputedStyle(part).borderWidth === '1px',
  );
  // The bar is 300 wide, so one percent is 3 pixels.
  expect(middle(knob as Element)).toBeCloseTo(percent * 3, 0);
  const tags = view.getByText(/at/).elements().map(middle);
  // With two values the tags' middles lie at 100 and 200; without values there are none, and both
  // lists are empty.
  expect(tags).toEqual(
    valueList.map((_, index) => expect.closeTo((300 / (valueList.length + 1)) * (index + 1), 0)),
  );
});
