/** Small checks and conversions of texts and numbers, for both apps. */
import { isEmpty } from '#/platform/functions';
import { parseQuery } from '#/platform/links';
import { withPoint } from '#/platform/numbers';

const matches = (pattern: RegExp) => (value: unknown) => pattern.test(String(value));

export const isSafeNumber = matches(/^\d+(\.\d*)?$/);
export const isPositiveInteger = matches(/^\d+$/);
export const isEmail = matches(/^[a-zA-Z\d][\w-]+@[a-zA-Z\d]+\.[a-zA-Z]{2,4}$/);
export const isPhoneNum = matches(/^1\d{10}$/);
export const isValidLink = matches(/^(https?:)?\/\/[\w=?./&-]/);

export function hideIdCard(value: unknown) {
  const text = value ? String(value) : '';
  return text && `${text.slice(0, 6)}********${text.slice(14)}`;
}

/** A text about values of a record, such as known`￥${price}`: empty while one of them is missing. */
export const known = (texts: TemplateStringsArray, ...values: unknown[]) =>
  values.some(isEmpty) ? '' : String.raw({ raw: texts }, ...values);

/** A number as a text; what is missing stays as it is. */
export const numberString = <Value>(value: Value) => (value === 0 ? '0' : value ? String(value) : value);

export const trimStr = (value: unknown) => (isEmpty(value) ? '' : String(value).trim());

export const removeGap = (text?: string | null) => text?.replace(/\s/g, '') ?? '';

/** Takes a link apart; what it lacks is null. All slashes are taken out of the path. */
export function parseUrl(link: string) {
  const part = (pattern: RegExp) => pattern.exec(link)?.[1] ?? null;
  const query = part(/\?([^#/\s]+)/);
  return {
    protocol: part(/^(.*):\/\//s),
    host: part(/:\/\/([^?#\s/]*)/),
    path: part(/\w(\/[^?#\s]*)/)?.replaceAll('/', '') ?? null,
    query: query === null ? null : parseQuery(query),
    hash: part(/#(\w+)$/),
  };
}

/** Keeps a typed text to digits and one point. */
export function cleanDecimal(text = '') {
  const [whole, ...rest] = withPoint(text)
    .replace(/[^\d.]/g, '')
    .replace(/^\./, '')
    .replace(/\.{2,}/g, '.')
    .split('.');
  return rest.length === 0 ? whole : `${whole}.${rest.join('')}`;
}

/** Keeps a typed price to two decimals, without rounding. */
export const fixedPrice = (text?: string) => cleanDecimal(text).replace(/^(\d+\.\d\d).+$/, '$1');

/** Subtracts on whole numbers, so that 0.3 − 0.1 is 0.2. */
export function numReduce(a: number, b: number) {
  const decimals = (value: number) => String(value).split('.')[1]?.length ?? 0;
  const factor = 10 ** Math.max(decimals(a), decimals(b));
  return (Math.round(a * factor) - Math.round(b * factor)) / factor;
}
