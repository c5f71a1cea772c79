import { createRef, useState } from 'react';
import { Text, View } from 'react-native';
import { beforeEach, expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { drag, screen, scroll } from '#dev/testing';
import { Pager, type PagerHandle, type PagerProps } from './Pager';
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

const inBand = () => expect.poll(() => middle(100, 110));

test('a wheel settles on a row after a drag, a turn of the mouse wheel and a press', async () => {
  const view = await screen(<Wheel />);
  await inBand().toBe('row 5');
  expect(reports).toEqual([]);

  await drag(view.getByTestId('wheel'), { y: 60 });
  await expect.poll(() => reports).toHaveLength(1);
  expect(reports[0]).toBeLessThan(5);
  await inBand().toBe(`row ${reports[0]}`);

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

  await scroll(view.getByText('row 0'), 6.2 * 44);
  wheel.current?.stop();
  expect(middle(100, 110)).toBe('row 6');
  await new Promise(resolve => setTimeout(resolve, 300));
  expect(reports).toEqual([6]);
});

const pager = createRef<PagerHandle>();
const Pages = (props: PagerProps) => (
  <Pager ref={pager} width={300} height={100} onPageSelected={page => reports.push(page)} {...props}>
    {['A', 'B', null, 'C'].map(name => name && <Text key={name}>{name}</Text>)}
  </Pager>
);

test.each([{ vertical: false }, { vertical: true }])(
  'a pager goes round in both directions, %o',
  async way => {
    await screen(<Pages {...way} infinity initialPage={2} />);
    const shown = () => expect.poll(() => document.elementFromPoint(4, way.vertical ? 50 : 4)?.textContent);
    await shown().toBe('C');
    pager.current?.setPage(3);
    await expect.poll(() => reports).toEqual([0]);
    await shown().toBe('A');
    pager.current?.setPage(-1);
    await expect.poll(() => reports).toEqual([0, 2]);
    pager.current?.setPageWithoutAnimation(1);
    await expect.poll(() => reports).toEqual([0, 2, 1]);
    await shown().toBe('B');
  },
);

test('a pager follows a swipe, one page at a time, and stops at its ends', async () => {
  const view = await screen(<Pages />);
  await expect.element(view.getByText('A')).toBeVisible();
  await drag(view.getByText('A'), { x: -200 });
  await expect.poll(() => reports).toEqual([1]);
  pager.current?.setPage(3);
  await userEvent.click(view.getByText('B'));
  expect(reports).toEqual([1]);
});
