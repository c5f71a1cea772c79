/** Red, green and blue of "#RRGGBB" or "#RGB". */
function channelsOf(hex: string) {
  const digits = hex.slice(1);
  const pairs = digits.length === 3 ? [...digits].map(digit => digit + digit) : digits.match(/../g);
  return (pairs ?? []).slice(0, 3).map(pair => Number.parseInt(pair, 16));
}

/** The colour at an opacity between 0 and 1. */
export const hexToRgba = (hex: string, alpha: number) => `rgba(${channelsOf(hex).join(', ')}, ${alpha})`;

/** How the colour looks on a ground at that opacity, for areas that overlap. */
export function tintOn(ground: string, hex: string, alpha: number) {
  const below = channelsOf(ground);
  const mixed = channelsOf(hex).map((value, place) => Math.round(value * alpha + below[place] * (1 - alpha)));
  return `rgb(${mixed.join(', ')})`;
}

/** A whole number with at least two digits. */
export const padZero = (value: number) => String(value).padStart(2, '0');
