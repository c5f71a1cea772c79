import { expect, test } from 'vitest';
import { hidePhoneNum, isEmpty } from '#/platform/functions';
import * as text from './text';

test('tells what is empty', () => {
  for (const value of ['', '   ', [], null, undefined, false, Number.NaN]) expect(isEmpty(value)).toBe(true);
  for (const value of [0, '0', {}, [0], true, () => 0]) expect(isEmpty(value)).toBe(false);
});

test.each([
  [text.isSafeNumber, ['12.', '0.50', 7], ['.5', '-1', '1e3']],
  [text.isPositiveInteger, ['0', '007'], ['1.5', '', '-1']],
  [text.isEmail, ['ab_c@site.com'], ['ab@mail.site.com', 'a@site.com']],
  [text.isPhoneNum, ['12345678901', 13800000000], ['1234567890', null, undefined]],
  [text.isValidLink, ['//a', 'https://site.com'], ['HTTPS://site.com', 'http://', 'kzapp://driver']],
])('accepts and refuses (%#)', (check, accepted, refused) => {
  for (const value of accepted) expect(check(value), String(value)).toBe(true);
  for (const value of refused) expect(check(value), String(value)).toBe(false);
});

test('masks phone and identity numbers', () => {
  expect([13812345678, '12812345678', '138123456789', 0].map(hidePhoneNum)).toEqual([
    '138****5678',
    '12812345678',
    '138123456789',
    '',
  ]);
  expect(text.hideIdCard('110101199001011234')).toBe('110101********1234');
});

test('writes numbers and trims texts, also where there are none', () => {
  expect([0, '0', 12.5, undefined, ''].map(text.numberString)).toEqual(['0', '0', '12.5', undefined, '']);
  expect([' 大 雨 ', 0, null, '  '].map(text.trimStr)).toEqual(['大 雨', '0', '', '']);
});

test('takes links apart', () => {
  expect(text.parseUrl('kzapp://driver/ViewPage404?a=1&b&a=2#end')).toEqual({
    protocol: 'kzapp',
    host: 'driver',
    path: 'ViewPage404',
    query: { a: '2', b: undefined },
    hash: 'end',
  });
  expect(text.parseUrl('https://site?x=1')).toMatchObject({ host: 'site', path: null, query: { x: '1' } });
});

test('cleans prices and subtracts decimals', () => {
  const cases = {
    '12.345': '12.34',
    'a1b2.3.4': '12.34',
    '.5': '5',
    '12.': '12.',
    '..5': '.5',
    '-3': '3',
    '1,5': '1.5',
  };
  for (const [typed, cleaned] of Object.entries(cases)) expect(text.fixedPrice(typed), typed).toBe(cleaned);
  expect([text.numReduce(0.3, 0.1), text.numReduce(1.1, 0.9)]).toEqual([0.2, 0.2]);
});
