export const digitsOf = (text: string) => text.replace(/\D/g, '');

/** Numbers that are pasted can begin with the country's. */
const COUNTRY = /^(00)?86(?=1\d{10})/;

function phone(text: string) {
  const digits = digitsOf(text).replace(COUNTRY, '').slice(0, 11);
  return [digits.slice(0, 3), digits.slice(3, 7), digits.slice(7)].filter(Boolean).join(' ');
}

function amount(text: string) {
  const [whole, ...rest] = text
    .replace(/[^\d.]/g, '')
    .replace(/^\.+/, '')
    .split('.');
  return rest.length ? `${whole}.${rest.join('').slice(0, 2)}` : whole;
}

const filters = {
  integer: digitsOf,
  bankCard: text => digitsOf(text).replace(/\d{4}(?=\d)/g, '$& '),
  phone,
  amount,
  /** Free text without the pictures of a phone's keyboard. */
  chinese: text => text.replace(/[\u{1F000}-\u{1FAFF}]|\uFE0F|\u200D/gu, ''),
} satisfies Record<string, (text: string) => string>;

export interface TypedText {
  text: string;
  /** Any other kind lets every character through. */
  inputType?: keyof typeof filters | 'password' | (string & {});
  /** 0 for any length. */
  maxLength?: number;
}

/** What a field keeps of a typed text. */
export function validTextOnChange({ text, inputType = '', maxLength = 0 }: TypedText) {
  if (text.trim() === '') return '';
  const filter = Object.hasOwn(filters, inputType) ? filters[inputType as keyof typeof filters] : String;
  const kept = filter(text);
  // A character that takes two places is kept whole or not at all.
  return maxLength > 0 ? kept.slice(0, maxLength).replace(/[\uD800-\uDBFF]$/, '') : kept;
}

/**
 * A phone or card number that was never typed, in the groups that typing gives it. Otherwise the first correction
 * would move the digits away from the cursor.
 */
export function groupedText(text: string, inputType: TypedText['inputType']) {
  const grouped = validTextOnChange({ text, inputType });
  return grouped.replaceAll(' ', '') === text ? grouped : text;
}
