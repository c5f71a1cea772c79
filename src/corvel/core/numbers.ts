export const clamp = (value: number, min: number, max: number) => Math.min(Math.max(value, min), max);

/** A number with so many digits after the point; the empty text for none. */
export function numFormat(value: number | undefined, decimals = 0) {
  if (value === undefined || value === null || Number.isNaN(Number(value))) return '';
  const factor = 10 ** decimals;
  // 1.005 is stored as a little less; without this it would be rounded down.
  const rounded = Math.round(Number(value) * factor * (1 + Number.EPSILON)) / factor;
  return rounded.toFixed(decimals);
}

/** What may stand in a number field of a typed text: digits, one point, a minus in front. */
export function checkValidNum(text: string) {
  const [whole, ...decimals] = text.replace(/[^\d.]/g, '').split('.');
  const sign = text.trimStart().startsWith('-') ? '-' : '';
  return sign + whole + (decimals.length > 0 ? `.${decimals.join('')}` : '');
}
