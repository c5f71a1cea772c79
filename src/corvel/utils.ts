import type { View } from 'react-native';

/** The colour "#RRGGBB" or "#RGB" at an opacity between 0 and 1. */
export function hexToRgba(hex: string, alpha: number) {
  const digits = hex.slice(1);
  const pairs = digits.length === 3 ? [...digits].map(digit => digit + digit) : (digits.match(/../g) ?? []);
  return `rgba(${pairs.map(pair => Number.parseInt(pair, 16)).join(', ')}, ${alpha})`;
}

/** A whole number with at least two digits. */
export const padZero = (value: number) => String(value).padStart(2, '0');

/** A view's frame in the window's coordinates. */
export interface Frame {
  x: number;
  y: number;
  w: number;
  h: number;
}

export const measureInWindow = (view: View | null) =>
  new Promise<Frame>(resolve => {
    if (view) view.measureInWindow((x, y, w, h) => resolve({ x, y, w, h }));
    else resolve({ x: 0, y: 0, w: 0, h: 0 });
  });
