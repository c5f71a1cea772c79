import { expect, test } from 'vitest';
import { complaint, typeValue } from './quantity';

const decimals = '只能保留小数点后俩位';
const wholes = '只能输入正整数';

test.each([
  // kind, bounds, typed, value, message
  ['2', {}, '12a3b', '123', wholes],
  ['2', {}, '10.00', '10', wholes],
  ['1', {}, '1.234', '1.23', decimals],
  ['1', {}, '1.2.3', '1.23', undefined],
  ['1', {}, '.5', '5', undefined],
  ['1', {}, '..5', '.5', undefined],
  ['1', {}, '5.', '5.', undefined],
  ['2', { minNum: 5, maxNum: 20 }, '1', '1', undefined],
  ['2', { minNum: 5 }, '', '', undefined],
  ['2', { maxNum: '10' }, '11', '7', '最大值不能超过10'],
  ['0', { maxNum: 1 }, 'abc', 'abc', undefined],
])('kind %s within %o takes %s as %s', (keyboardType, bounds, typed, value, message) => {
  const item = { key: 'returnNum', name: '退货', value: '7', keyboardType, ...bounds } as never;
  expect(typeValue(item, typed)).toEqual(message ? { value, message } : { value });
});

test.each([
  ['5', 5, undefined],
  ['1', 5, '鸡蛋的实取不能小于5'],
  ['', 5, '鸡蛋的实取不能小于5'],
  ['0', 0, undefined],
  ['', 0, '请输入鸡蛋的实取'],
])('a card with the typed quantity "%s" of at least %s is refused with %s', (value, minNum, message) => {
  const form = [{ key: 'returnNum', name: '实取', keyboardType: '2', value, minNum, isTyped: true }];
  expect(complaint({ pickUpNo: '', taskbillNo: '', oiList: [{ oiName: '鸡蛋', form }] })).toBe(message);
});
