/*
 * Confirms three periods one after another and compares all calls at the end, the first with the
 * defaults just as they were given.
 */
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { DateRangePicker } from './DateRangePicker';

test('a period is chosen with two taps in any order, a single day with two on it', async () => {
  const onConfirm = vi.fn();
  const view = await screen(
    <DateRangePicker
      minDate="2021-02-02"
      maxDate="2021-02-26"
      defaultStartDate="20210211"
      defaultEndDate="2021-02-17"
      onConfirm={onConfirm}
    />,
  );
  const tap = (text: string) => view.getByText(text, { exact: true }).click({ force: true });
  await tap('确定');
  await tap('20');
  // With half a period chosen the button is locked, so no call comes of this. The 28th lies past
  // maxDate and changes nothing either.
  await tap('确定');
  await tap('28');
  await tap('春节');
  await tap('确定');
  await tap('3');
  await tap('3');
  await tap('确定');
  expect(onConfirm.mock.calls).toEqual([
    ['20210211', '2021-02-17'],
    ['2021-02-12', '2021-02-20'],
    ['2021-02-03', '2021-02-03'],
  ]);
});
