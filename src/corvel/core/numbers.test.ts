import { expect, test } from 'vitest';
import { checkValidNum, numFormat } from './numbers';

test('numbers are shown with their decimals and typed texts are cleaned', () => {
  expect([numFormat(0.1 + 0.2, 2), numFormat(1.005, 2), numFormat(-2.5), numFormat(undefined)]).toEqual([
    '0.30',
    '1.01',
    '-3',
    '',
  ]);
  expect(['1a2', '1.2.3', ' -5', '个'].map(checkValidNum)).toEqual(['12', '1.23', '-5', '']);
});
