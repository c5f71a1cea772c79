import { expect, test } from 'vitest';
import { keyboardFor, readTyped } from './typed';

test.for<[type: string, typed: string, text: string, raw: string, maxLength?: number]>([
  ['text', ' 12a.5 ', ' 12a.5 ', ''],
  ['phone', '  ', '', ''],
  ['integer', '12a.5', '125', ''],
  ['number', '12a.5', '12a.5', ''],
  ['numeric', '12，5', '12.5', ''],
  ['phone', '138-0013-8000-9', '138 0013 8000', '13800138000', 11],
  ['bankCard', '62220212345678901234', '6222 0212 3456 7890 123', '6222021234567890123', 19],
  ['bankCard', '12345678', '1234 5678', '12345678'],
])('%s: "%s" is reported as "%s" and "%s"', ([type, typed, text, raw, maxLength]) => {
  expect(readTyped(typed, type, maxLength)).toEqual([text, raw]);
});

test.each([
  ['bankCard', 'number-pad'],
  ['decimal-pad', 'decimal-pad'],
  ['password', 'default'],
])('%s is typed on the keyboard %s', (type, keyboard) => {
  expect(keyboardFor(type)).toBe(keyboard);
});
