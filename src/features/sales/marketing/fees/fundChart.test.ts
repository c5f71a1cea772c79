import { expect, test } from 'vitest';
import { axisMaximum, fundChart, monthLabels } from './fundChart';

test('the first month of a new year names it', () => {
  const months = [202012, '202101', '202102'].map(time_key => ({ time_key }));
  expect(monthLabels(months)).toEqual(['12月', '2021年1月', '2月']);
});

test.each([
  [[], 4],
  [[10.2], 12],
  [[12, 3], 16],
])('the axis for %j ends at %i', (values, maximum) => {
  expect(axisMaximum(values)).toBe(maximum);
});

test('no bar of the usage is higher than the axis that both series share', () => {
  const months = [{ time_key: 202012, adjust_money: 10, adjust_money_real: 90 }];
  expect(fundChart('adjust', 'usage', months).option.yAxis).toMatchObject([{ max: 92 }]);
});
