import { expect, test } from 'vitest';
import { typeValue } from './quantity';

const decimals = '只能保留小数点后俩位';
const wholes = '只能输入正整数';

test.each([
  // kind, bounds, typed, value, message
  ['2', {}, '12a3b', '123', wholes],
  ['1', {}, '1.234', '1.23', decimals],
  ['1', {}, '1.2.3', '1.23', undefined],
  ['1', {}, '.5', '5', undefined],
  ['1', {}, '..5', '.5', undefined],
  ['1', {}, '5.', '5.', undefined],
  ['2', { minNum: 1, maxNum: 10 }, '', '7', '最大值不能超过10'],
  ['2', { maxNum: '10' }, '11', '7', '最大值不能超过10'],
  ['2', { minNum: 1 }, '30', '30', undefined],
  ['0', { maxNum: 1 }, 'abc', 'abc', undefined],
])('kind %s within %o takes %s as %s', (keyboardType, bounds, typed, value, message) => {
  const item = { key: 'returnNum', name: '退货', value: '7', keyboardType, ...bounds } as never;
  expect(typeValue(item, typed)).toEqual(message ? { value, message } : { value });
});
