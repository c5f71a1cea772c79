/*
 * Drags the thumbs of both sliders in a rendered page and checks what they report and where they
 * come to rest. The callbacks write into one shared list, which is emptied before each test, so a
 * test sees its own reports in the order they came. Positions are measured from the left edge of
 * the slider, in points that convert directly into values or steps.
 */
import { useState } from 'react';
import { beforeEach, expect, test } from 'vitest';
import { drag, screen } from '#dev/testing';
import { Text, View } from '../primitives';
import { SeekBar, type SeekBarProps } from './SeekBar';
import { StepSeekBar } from './StepSeekBar';

let told: unknown[];
beforeEach(() => {
  told = [];
});

/**
 * The first word of the name becomes the test ID, so "start 50" is still found as "start" after
 * its value has changed.
 */
const knob = (name: string, width: number) => (
  <View testID={name.split(' ')[0]} style={{ width, height: 40 }}>
    <Text>{name}</Text>
  </View>
);

/** 316 wide, of which 300 count. */
async function draw(props: SeekBarProps) {
  const view = await screen(
    <View style={{ width: 316, marginLeft: 30 }}>
      <SeekBar
        renderStartMark={value => knob(`start ${value}`, 20)}
        renderEndMark={value => knob(`end ${value}`, 30)}
        onTouchStart={({ position }) => told.push(`touched ${position}`)}
        onTouchEnd={report => told.push(report)}
        {...props}
      />
    </View>,
  );
  // The middle of a knob counted from the slider's left edge: half its width is added and the
  // page's margin of 30 taken off, so knobs of 20 and 30 compare alike.
  const middle = (name: string) => {
    const { x, width } = view.getByTestId(name).element().getBoundingClientRect();
    return x + width / 2 - 30;
  };
  // Waits until the thumbs stand where the measured width puts them; a drag before that would
  // start from the wrong place. Each unit is 3 points, so an end of 60 would stand at 316 - 40 * 3
  // = 196.
  await expect.poll(() => middle('end')).toBe(316 - (props.end === undefined ? 0 : (100 - props.end) * 3));
  return { view, middle, start: view.getByTestId('start'), end: view.getByTestId('end') };
}

test('thumbs follow the finger, keep their distance and stay on the line', async () => {
  const { view, middle, start, end } = await draw({ toFixed: 0 });
  await drag(start, { x: 150 });
  expect(told).toEqual(['touched left', { start: 50, end: 100, position: 'left' }]);
  await expect.element(view.getByText('start 50')).toBeVisible();
  expect(middle('start')).toBeCloseTo(150, -1);

  // 250 points are about 83 units and would take the end to 17, but it stops at the start's 50.
  // With equal values the middles are still 16 apart, which is what the line has beyond its 300.
  await drag(end, { x: -250 }, 'finger');
  expect(told.at(-1)).toEqual({ start: 50, end: 50, position: 'right' });
  await expect.poll(() => middle('end') - middle('start')).toBe(16);
  await drag(start, { x: -300 });
  expect(told.at(-1)).toEqual({ start: 0, end: 50, position: 'left' });
});

// With a maximum of 60 the start moves one unit per 5 points: 100 points give 20, one more gives
// 20.2, which rounds back to 20, and 300 more stop at 60.
test('the sides may have scales of their own, and values are rounded', async () => {
  const { start } = await draw({ startMax: 60, toFixed: 0 });
  await drag(start, { x: 100 });
  expect(told.at(-1)).toMatchObject({ start: 20 });
  await drag(start, { x: 1 });
  expect(told.at(-1)).toMatchObject({ start: 20 });
  await drag(start, { x: 300 });
  expect(told.at(-1)).toMatchObject({ start: 60, end: 100 });
});

/**
 * Keeps each report as state only to be drawn again, while `start` stays 20.
 */
function RefusingPage() {
  const [, redraw] = useState({});
  return <SeekBar start={20} renderStartMark={value => knob(`start ${value}`, 20)} onTouchEnd={redraw} />;
}

test('a thumb goes back when the page redraws with the old value', async () => {
  const view = await screen(<RefusingPage />);
  await drag(view.getByTestId('start'), { x: 100 });
  await expect.element(view.getByText('start 20')).toBeVisible();
});

/**
 * Five steps on 300 points stand 75 apart. The `endPosition` of 0 stands for the last step, and
 * `position` changes only by a press on "reset", not by a drag.
 */
function Steps() {
  const [position, setPosition] = useState(0);
  return (
    <View style={{ width: 300, marginLeft: 30 }}>
      <StepSeekBar
        steps={['a', 'b', 'c', 'd', 'e']}
        startPosition={position}
        endPosition={0}
        renderStartMark={({ item }) => knob(`start ${item}`, 20)}
        renderEndMark={({ item }) => knob(`end ${item}`, 20)}
        onChange={({ item, index, position }) => told.push(`${position} ${item}${index}`)}
      />
      <Text onPress={() => setPosition(1)}>reset</Text>
    </View>
  );
}

// 183 / 75 is 2.44, so the start rests on c, at 150; 20 more make 2.27 and it returns there, yet
// `onChange` is told again. The end is dragged to 2 as well but is held at 3, one beyond the
// start. The start, dragged to 3, is then held at 2.
test('a thumb comes to rest on the nearest step, but never on that of the other', async () => {
  const view = await screen(<Steps />);
  const [start, end] = [view.getByTestId('start'), view.getByTestId('end')];
  await expect.element(view.getByText('end e')).toBeVisible();
  const rests = (x: number) => expect.poll(() => start.element().getBoundingClientRect().x + 10 - 30).toBe(x);
  await drag(start, { x: 183 }, 'finger');
  await rests(150);
  await drag(start, { x: 20 });
  await rests(150);
  await drag(end, { x: -150 });
  await drag(start, { x: 75 });
  await rests(150);
  expect(told).toEqual(['left c2', 'left c2', 'right d3', 'left c2']);
  await view.getByText('reset').click();
  await rests(75);
});
