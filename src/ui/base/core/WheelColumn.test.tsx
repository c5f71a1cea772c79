/*
 * Drives a real wheel through drags, scrolls, presses and `stop()`, and compares the reported rows
 * with the text that lies in the band. `Wheel` keeps the index in state, so each report comes back
 * to the column as its new index. Both tests read `reports`, which is emptied before each one.
 */
import { createRef, useState } from 'react';
import { Text, View } from 'react-native';
import { beforeEach, expect, test } from 'vitest';
import { drag, screen, scroll } from '#dev/testing';
import { WheelColumn, type WheelHandle } from './WheelColumn';

let reports: number[];
beforeEach(() => {
  reports = [];
});

/** The text in the middle of a control that lies at the top of the window. */
const middle = (x: number, y: number) => document.elementFromPoint(x, y)?.textContent;

const rows = Array.from({ length: 12 }, (_, index) => `row ${index}`);
const wheel = createRef<WheelHandle>();

function Wheel() {
  const [index, setIndex] = useState(5);
  return (
    <View testID="wheel" style={{ flexDirection: 'row', width: 200 }}>
      <WheelColumn
        ref={wheel}
        options={rows}
        index={index}
        rowHeight={44}
        visibleRows={5}
        ground="#fff"
        renderRow={row => <Text>{row}</Text>}
        onSettle={row => {
          reports.push(row);
          setIndex(row);
        }}
      />
    </View>
  );
}

/**
 * The wheel is 200 wide and 5 rows of 44 high, so its centre is at 100, 110. Polling gives an
 * animated turn time to end.
 */
const inBand = () => expect.poll(() => middle(100, 110));

test('a wheel settles on a row after a drag, a turn of the mouse wheel and a press', async () => {
  const view = await screen(<Wheel />);
  await inBand().toBe('row 5');
  expect(reports).toEqual([]);

  await drag(view.getByTestId('wheel'), { y: 60 });
  await expect.poll(() => reports).toHaveLength(1);
  expect(reports[0]).toBeLessThan(5);
  await inBand().toBe(`row ${reports[0]}`);

  // 8.4 rows lie nearest to row 8, so the wheel has to turn back by itself before it reports.
  await scroll(view.getByText('row 0'), 8.4 * 44);
  await expect.poll(() => reports[1]).toBe(8);
  await inBand().toBe('row 8');

  await view.getByText('row 10').click();
  await expect.poll(() => reports.slice(2)).toEqual([10]);
  await inBand().toBe('row 10');
});

test('a stopped wheel stands still on the nearest row and reports it at once', async () => {
  const view = await screen(<Wheel />);
  await inBand().toBe('row 5');
  await scroll(view.getByText('row 0'), 6.3 * 44);
  wheel.current?.stop();
  expect(reports).toEqual([6]);
  await inBand().toBe('row 6');

  // 6.2 rounds to row 6, where the wheel already rested, so it is put back without a second
  // report.
  await scroll(view.getByText('row 0'), 6.2 * 44);
  wheel.current?.stop();
  expect(middle(100, 110)).toBe('row 6');
  // A report that came late from the scrolling would show up within this wait.
  await new Promise(resolve => setTimeout(resolve, 300));
  expect(reports).toEqual([6]);
});
