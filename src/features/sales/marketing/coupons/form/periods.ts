/**
 * Builds the two columns for the period of a coupon, both ends included: days(1, 7, '生效') gives
 * seven entries with the values "1" to "7", as strings.
 */
const days = (from: number, to: number, before: string) =>
  Array.from({ length: to - from + 1 }, (_, index) => ({
    label: `${before}${from + index}天`,
    value: String(from + index),
  }));

const validity = days(1, 7, '生效');

/** When a coupon can be used from, and for how long. */
export const periods = days(0, 7, '到账').map(arrival => ({ ...arrival, children: validity }));

/**
 * Takes numbers as well as strings. A pair that isn't on offer is named like the default one,
 * ["0", "1"].
 */
export function periodName([arrival, valid]: readonly (number | string)[]) {
  const first = periods.find(({ value }) => value === String(arrival));
  const second = validity.find(({ value }) => value === String(valid));
  return first && second ? first.label + second.label : '到账0天生效1天';
}
