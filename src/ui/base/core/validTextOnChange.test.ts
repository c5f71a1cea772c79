import { expect, test } from 'vitest';
import { type TypedText, validTextOnChange } from './validTextOnChange';

test.for<[TypedText['inputType'], string, string, maxLength?: number]>([
  [undefined, '  \n', ''],
  [undefined, ' 12a.5 ', ' 12a.5 '],
  ['integer', '12a.5', '125'],
  ['password', 'p w！', 'p w！'],
  ['bankCard', '6222021234567890123', '6222 0212 3456 7890 123'],
  ['bankCard', '12345678', '1234 5678'],
  ['bankCard', '1234567', '1234 5', 6],
  ['phone', '138', '138'],
  ['phone', '1380013', '138 0013'],
  ['phone', '138-0013-8000-9', '138 0013 8000'],
  ['phone', '+86 138-0013-8000', '138 0013 8000'],
  ['amount', '12.', '12.'],
  ['amount', '12.345', '12.34'],
  ['amount', '1..2.3元', '1.23'],
  ['amount', '..5', '5'],
  ['chinese', '很好👍🏻，谢谢', '很好，谢谢'],
  ['toString', 'a1', 'a1'],
  [undefined, '很好👍', '很好', 3],
])('%s: "%s" is kept as "%s"', ([inputType, text, kept, maxLength]) => {
  expect(validTextOnChange({ inputType, text, maxLength })).toBe(kept);
});
