/*
 * Turns plain lists of points into the option record of a line chart, and finds the range of
 * values a caller may want for its axes. The builder spreads the caller's axis and tooltip
 * settings after its own defaults, so a given key replaces the default of that name. Lists, names
 * and value axes are matched by index alone, so all three have to come in the same order, with an
 * axis for each line.
 */
import { colors } from '#/ui/common/theme/colors';
import type { ChartViewOption } from '#/ui/sales/optionCharts';

interface Point {
  value: number;
}

interface Axis {
  name?: string;
  min?: number;
  max?: number;
  interval?: number;
}

interface Lines {
  /** The points of each line. */
  lists: readonly (readonly Point[])[];
  names: readonly string[];
  xAxis: { data: string[] };
  /** One for each line. */
  yAxis: readonly Axis[];
  axisLabel?: object;
  tooltip?: object;
}

/** The smallest and the largest value of all lines; nothing without a point. */
export function getMaxMin(lists: readonly (readonly Point[])[]) {
  const values = lists.flat().map(({ value }) => value);
  // Without the length check an empty list would give Infinity as min and -Infinity as max. Lists
  // with 3, 8 and 5 give { min: 3, max: 8 }.
  return values.length > 0 ? { min: Math.min(...values), max: Math.max(...values) } : undefined;
}

/**
 * Taken in the order of the lines: the first is vermilion, the second blue.
 */
const color = [colors.vermilion, colors.blue];
const label = { color: colors.grey, fontSize: 10 };
const line = { lineStyle: { color: colors.silver } };

/** The option record of a chart with one line or two, each on an axis of its own. */
export function getLineChartOption({
  lists,
  names,
  xAxis,
  yAxis,
  axisLabel,
  tooltip,
}: Lines): ChartViewOption {
  // The room below follows the count of axes while the legend follows the count of lines, so both
  // must agree for the legend to get its 80.
  const hasTwoAxes = yAxis.length > 1;
  return {
    color,
    tooltip: { trigger: 'axis', axisPointer: { lineStyle: { color: colors.lightGrey } }, ...tooltip },
    legend:
      lists.length > 1
        ? {
            data: [...names],
            bottom: 20,
            itemHeight: 8,
            itemGap: 24,
            icon: 'circle',
            selectedMode: false,
            textStyle: { fontWeight: 'bold', padding: [0, 0, 0, -8] },
          }
        : undefined,
    grid: { left: 41, top: 30, bottom: hasTwoAxes ? 80 : 41, right: hasTwoAxes ? 41 : 25 },
    xAxis: [{ type: 'category', boundaryGap: false, axisLabel: label, axisLine: line, ...xAxis }],
    yAxis: yAxis.map(axis => ({
      type: 'value',
      nameTextStyle: label,
      axisLabel: { ...label, ...axisLabel },
      axisLine: line,
      splitLine: { lineStyle: { color: colors.silver, type: 'dashed' } },
      ...axis,
    })),
    series: lists.map((points, index) => ({
      type: 'line',
      name: names[index],
      yAxisIndex: index,
      areaStyle: { opacity: 0 },
      showSymbol: false,
      data: points.map(({ value }) => value),
    })),
  };
}
