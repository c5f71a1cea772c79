import type { KeyboardTypeOptions } from 'react-native';
import { withPoint } from '#/platform/numbers';
import { digitsOf, validTextOnChange } from '../../base/core/validTextOnChange';

const keyboards = [
  'default',
  'email-address',
  'numeric',
  'phone-pad',
  'ascii-capable',
  'numbers-and-punctuation',
  'url',
  'number-pad',
  'name-phone-pad',
  'decimal-pad',
  'twitter',
  'web-search',
] as const satisfies readonly KeyboardTypeOptions[];

const keyboardOf = {
  number: 'numeric',
  integer: 'numeric',
  bankCard: 'number-pad',
  phone: 'phone-pad',
} as const;

/** What a row takes: a kind of text, or the name of the keyboard for it. */
export type InputKind =
  'text' | 'password' | keyof typeof keyboardOf | (typeof keyboards)[number] | (string & {});

export const keyboardFor = (type: InputKind): KeyboardTypeOptions =>
  keyboardOf[type as keyof typeof keyboardOf] ?? keyboards.find(name => name === type) ?? 'default';

/** Their digits are shown in groups, and only the digits count for their length. */
export const isGrouped = (type: InputKind) => type === 'phone' || type === 'bankCard';

/** A typed text as the page hears of it: as it is shown, and the digits alone of those that are grouped. */
export function readTyped(typed: string, type: InputKind, maxLength = 0): [text: string, raw: string] {
  if (typed.trim() === '') return ['', ''];
  if (type === 'integer') return [digitsOf(typed), ''];
  if (!isGrouped(type)) return [keyboardFor(type) === 'numeric' ? withPoint(typed) : typed, ''];
  const digits = digitsOf(typed);
  const counted = type === 'bankCard' && maxLength > 0 ? digits.slice(0, maxLength) : digits;
  const text = validTextOnChange({ text: counted, inputType: type });
  return [text, digitsOf(text)];
}
