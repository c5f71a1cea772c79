import { numFormat } from '#/platform/numbers';

export interface FigureRange {
  /** Both ends lie outside the range. */
  min?: number;
  max?: number;
  /** What `min` is called when figures are counted in it. */
  unit?: string;
}

const tenThousands: readonly FigureRange[] = [{ min: 10_000, unit: 'w' }];

interface FigureOptions {
  /** Without them a figure has as many decimals as its number. */
  decimals?: number;
  ranges?: readonly FigureRange[];
}

/** The two sides of a figure's point, and the unit in which a large one is counted. A text stays as it is written. */
export function splitFigure(value: number | string, { decimals, ranges = tenThousands }: FigureOptions = {}) {
  const sides = (written: string, unit = '') => {
    const [integer, decimal = ''] = written.split('.');
    return { integer, decimal, unit };
  };
  if (typeof value === 'string') return sides(value);
  const { min, unit } =
    [...ranges]
      .sort((a, b) => (a.min ?? -Infinity) - (b.min ?? -Infinity))
      .find(({ min = -Infinity, max = Infinity }) => min < value && value < max) ?? {};
  const places = decimals ?? String(value).split('.')[1]?.length ?? 0;
  return sides(numFormat(unit && min ? value / min : value, places), unit);
}
