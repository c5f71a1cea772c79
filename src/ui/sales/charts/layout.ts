/*
 * Computes once where axes, categories and values lie, so that series, axes and tooltip agree.
 * `layOut` gathers the values belonging to each axis, has `scaleOf` turn them into ticks, and
 * returns functions that convert between data and places. They read those same ticks, so a value
 * equal to a label lies at its height.
 */
import { clamp } from '#/platform/numbers';
import type { Amount, CategoryAxis, ChartOption, SeriesOption, ValueAxis } from './option';

/** The box inside the chart's padding. */
export interface Plot {
  x1: number;
  x2: number;
  y1: number;
  y2: number;
}

export interface Scale extends ValueAxis {
  /** From the top down. */
  ticks: { value: number; y: number }[];
}

/** Where everything of a chart has its place. */
export interface Layout {
  plot: Plot;
  /** Bars come first, since the others are drawn over them. */
  series: SeriesOption[];
  categories: readonly string[];
  scales: Scale[];
  xOf: (category: number) => number;
  yOf: (value: Amount, yAxisIndex?: number) => number;
  /** The category nearest to a place. */
  categoryAt: (x: number) => number;
}

/**
 * Text such as '20.50' becomes 20.5; empty or unreadable text counts as 0.
 */
export const numberOf = (amount: Amount) => Number(amount) || 0;

/** 0.1 + 0.2 is shown as 0.3. */
const exact = (value: number) => Number(value.toPrecision(12));

function scaleOf(axis: ValueAxis, values: number[], { y1, y2 }: Plot): Scale {
  // Without values this yields Infinity and -Infinity, which the check below turns into 0 to 1.
  let { min = Math.min(...values), max = Math.max(...values) } = axis;
  // Values that are all the same still need an axis to stand on.
  if (!(min < max))
    [min, max] = Number.isFinite(min) && min !== 0 ? [Math.min(min, 0), Math.max(min, 0)] : [0, 1];
  const interval = axis.interval && axis.interval > 0 ? axis.interval : (max - min) / 5;
  // Rounded up, so the lowest tick may lie below `min`. Without `exact`, a quotient a hair above 2
  // would give three divisions.
  const divisions = Math.ceil(exact((max - min) / interval));
  const ticks = Array.from({ length: divisions + 1 }, (_, place) => ({
    value: exact(max - interval * place),
    y: y1 + ((y2 - y1) / divisions) * place,
  }));
  return { ...axis, ticks };
}

export function layOut(
  plot: Plot,
  series: readonly SeriesOption[],
  xAxis?: CategoryAxis,
  yAxis?: ChartOption['yAxis'],
): Layout {
  const { x1, x2, y1, y2 } = plot;
  const categories = ((yAxis && xAxis?.data) ?? []).map(label => String(label ?? ''));
  const gap = xAxis?.boundaryGap ?? 0;
  // At least 1 as divisor, since a single category would divide by zero.
  const step = (x2 - x1 - 2 * gap) / Math.max(categories.length - 1, 1);
  const scales = (yAxis ?? []).map((axis, index) => {
    const own = series.flatMap(one =>
      one.type !== 'pie' && (one.yAxisIndex ?? 0) === index ? one.data.map(numberOf) : [],
    );
    return scaleOf(axis, own, plot);
  });
  return {
    plot,
    series: [...series].sort((a, b) => Number(b.type === 'bar') - Number(a.type === 'bar')),
    categories,
    scales,
    xOf: category => (categories.length === 1 ? (x1 + x2) / 2 : x1 + gap + category * step),
    yOf(value, yAxisIndex = 0) {
      const ticks = scales[yAxisIndex]?.ticks ?? [{ value: 1 }, { value: 0 }];
      // Taken from the ticks, because `min` and `max` may be missing or differ from the ends
      // drawn.
      const [highest, lowest] = [ticks[0].value, ticks[ticks.length - 1].value];
      return y2 - ((numberOf(value) - lowest) / (highest - lowest)) * (y2 - y1);
    },
    categoryAt: x => clamp(Math.round((x - x1 - gap) / step), 0, categories.length - 1),
  };
}
