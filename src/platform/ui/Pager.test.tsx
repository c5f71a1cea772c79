/*
 * Runs the pager in a real browser and checks the pages it reports, and in the first test also
 * what is seen on screen. The pagers add to one shared list of reports, which starts empty for
 * each test, so an extra or repeated report fails the comparison as well.
 */
import { createRef, useEffect, useState } from 'react';
import { Text } from 'react-native';
import { beforeEach, expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { drag, screen } from '#dev/testing';
import { Pager, type PagerHandle, type PagerProps } from './Pager';

let reports: number[];
beforeEach(() => {
  reports = [];
});

const drawn = (name: string | null | false) => name && <Text key={name}>{name}</Text>;

const pager = createRef<PagerHandle>();
/**
 * The empty entry is left out, so A, B and C are pages 0, 1 and 2.
 */
const Pages = (props: PagerProps) => (
  <Pager ref={pager} width={300} height={100} onPageSelected={page => reports.push(page)} {...props}>
    {['A', 'B', null, 'C'].map(drawn)}
  </Pager>
);

test.each([{ vertical: false }, { vertical: true }])(
  'a pager goes round in both directions, %o',
  async way => {
    await screen(<Pages {...way} infinity initialPage={2} />);
    const shown = () => expect.poll(() => document.elementFromPoint(4, way.vertical ? 50 : 4)?.textContent);
    await shown().toBe('C');
    // One past the end is the copy of A: the pager swings there, reports page 0 and puts the real
    // A in its place. In the same way, -1 leads to the copy of C and reports 2.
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
  // Without infinity there is no page 3, so the call is ignored and B stays.
  pager.current?.setPage(3);
  await userEvent.click(view.getByText('B'));
  expect(reports).toEqual([1]);
});

/** It gets its last page when it is let go. */
function Growing() {
  const [hasMore, setMore] = useState(false);
  useEffect(() => {
    // Letting go adds C, which changes the content's size just as the swipe is to carry on to B.
    const grow = () => setMore(true);
    window.addEventListener('mouseup', grow);
    return () => window.removeEventListener('mouseup', grow);
  }, []);
  return <Pager onPageSelected={page => reports.push(page)}>{['A', 'B', hasMore && 'C'].map(drawn)}</Pager>;
}

test('a page that is added while the pager is swiped leaves the swipe its way', async () => {
  const view = await screen(<Growing />);
  await drag(view.getByText('A'), { x: -200 });
  await expect.poll(() => reports).toEqual([1]);
});
