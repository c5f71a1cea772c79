import { expect, test } from 'vitest';
import { cursorIn } from './cursor';

test.each([
  ['a digit opens a group', '1380|', '138 0|'],
  ['a digit pushes others on', '1389| 0013 8000', '138 9|001 3800'],
  ['a digit goes, and others move up', '13|0013 8000', '13|0 0138 000'],
  ['a blank was deleted', '138|0013 8000', '138| 0013 8000'],
  ['a letter was refused', '138 5a|13 8000', '138 5|138 000'],
  ['a comma became a point', '1,|5', '1.|5'],
  ['a number was too large', '15|', '13|'],
  ['a picture was refused', '一 二 😀|三', '一 二 |三'],
])('%s: "%s" becomes "%s"', (_case, typed, shown) => {
  expect(cursorIn(shown.replace('|', ''), typed.split('|')[0])).toBe(shown.indexOf('|'));
});
