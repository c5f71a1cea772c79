import type { Amount, ChartOption, ValueAxis } from '#/ui/sales/charts';

interface TrendLine {
  name: string;
  values: readonly Amount[];
  color: string;
  /** What its axis counts, and in what. */
  axis: string;
  unit: string;
}

const MANY = 100_000;

/** From 0 to the next round figure above the largest value, in five steps. */
function axisOf({ values, axis, unit }: TrendLine): ValueAxis {
  const largest = Math.round(Math.max(0, ...values.map(Number)));
  const step = Math.max(100, 10 ** (String(largest).length - 1));
  const max = step * (Math.floor(largest / step) + 1);
  const isMany = largest >= MANY;
  return {
    name: `${axis}(${isMany ? '万' : ''}${unit})`,
    axisLabel: { formatter: value => (isMany ? value / 10_000 : value) },
    border: true,
    min: 0,
    max,
    interval: max / 5,
  };
}

/** The first label, the one in the middle and the last. */
function fewOf(labels: readonly string[]) {
  const last = labels.length - 1;
  const shown = [0, Math.floor(last / 2), last];
  return labels.map((label, index) => (shown.includes(index) ? label : ''));
}

/** One line or two over days, weeks or months. A small chart names only some of them and can't be touched. */
export function trendChart(
  labels: readonly string[],
  lines: readonly TrendLine[],
  isSmall = false,
): ChartOption {
  if (labels.length === 0) return { series: [] };
  return {
    xAxis: { boundaryGap: 0, data: isSmall ? fewOf(labels) : labels },
    yAxis: lines.map(axisOf),
    series: lines.map(({ name, values, color }, yAxisIndex) => ({
      type: 'line',
      name,
      data: values,
      color,
      yAxisIndex,
      areaStyle: { opacity: 0.2 },
      legend: true,
    })),
    tooltip: isSmall ? undefined : {},
  };
}
