/** An amount, a count or a time. Services send it now as a number, now as a text with one. */
export type Figure = number | string;

/** 1 is yes. Services send it now as a number, now as a text; links may also say "true". */
export type Flag = number | string;
export const isYes = (flag: Flag | boolean | undefined) => Number(flag) === 1 || flag === 'true';

export const clamp = (value: number, min: number, max: number) => Math.min(Math.max(value, min), max);

/** A number with so many digits after the point; the empty text for none. */
export function numFormat(value: number | undefined, decimals = 0) {
  if (value === undefined || value === null || Number.isNaN(Number(value))) return '';
  const factor = 10 ** decimals;
  // 1.005 is stored as a little less; without this it would be rounded down.
  const rounded = Math.round(Number(value) * factor * (1 + Number.EPSILON)) / factor;
  return rounded.toFixed(decimals);
}

/** The largest number with so many digits after the point that isn't above this one. */
export const floorTo = (value: number, decimals: number) => {
  const factor = 10 ** decimals;
  // 1.15 is stored as a little less.
  return Math.floor(value * factor * (1 + Number.EPSILON)) / factor;
};

/** An amount with its two decimals, as all pages write it: "5.40". What isn't a number stays as it came. */
export function money(amount: Figure = '') {
  const isNumber = String(amount).trim() !== '' && !Number.isNaN(Number(amount));
  return isNumber ? numFormat(Number(amount), 2) : String(amount);
}

/** Some keyboards have a comma in place of the point. One with three digits behind it divides thousands. */
export const withPoint = (text: string) => text.replace(/[,，。](?=\d{0,2}$)/, '.');

/** The whole number in a typed text. What follows a point is no part of it: "12.5" is 12, not 125. */
export const wholeNumber = (text: string) =>
  withPoint(text)
    .replace(/\..*$/, '')
    .replace(/\D/g, '')
    .replace(/^0+(?=\d)/, '');

/** What may stand in a number field of a typed text: digits, one point, a minus in front. */
export function checkValidNum(text: string) {
  const [whole, ...decimals] = withPoint(text)
    .replace(/[^\d.]/g, '')
    .split('.');
  const sign = text.trimStart().startsWith('-') ? '-' : '';
  return sign + whole + (decimals.length > 0 ? `.${decimals.join('')}` : '');
}

/** A figure for display: from 100000 on counted in ten thousands. Several decimals are cut to the given number. */
export function handleFloat(value: unknown, decimals = 2, keepDecimals = false) {
  const number = Number(value);
  if (!Number.isFinite(number)) return '0';
  const isLarge = number >= 100_000;
  const figure = isLarge ? number / 10_000 : number;
  const places = String(figure).split('.')[1]?.length ?? 0;
  return (keepDecimals || places > 1 ? numFormat(figure, decimals) : String(figure)) + (isLarge ? 'w' : '');
}
