/*
 * Checks that a week with 1 as its first day starts on Monday and ends with Sunday at place 6.
 */
import { expect, test } from 'vitest';
import { screen } from '#dev/testing';
import { WeekHeader } from './WeekHeader';

test('the week begins on the chosen day', async () => {
  const view = await screen(<WeekHeader testID="week" firstDayOfWeek={1} />);
  await expect.element(view.getByTestId('week')).toHaveTextContent(/^一二三四五六日$/);
  await expect.element(view.getByTestId('weekLabel6')).toHaveTextContent('日');
});
