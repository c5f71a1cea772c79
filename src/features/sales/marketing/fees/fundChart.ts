import { colors } from '#/ui/common/theme/colors';
import type { ChartViewOption } from '#/ui/sales/optionCharts';
import type { FeeKind, FundMonth } from './records';

interface Series {
  field: Exclude<keyof FundMonth, 'time_key'>;
  name: string;
}

interface FundChart {
  series: readonly [Series, Series];
  /** Above each axis. Sums of money that are compared share the left one. */
  axes: readonly string[];
}

/** How money and numbers go together, and what was made of the money. */
const charts: Record<FeeKind, { analysis: FundChart; usage: FundChart }> = {
  adjust: {
    analysis: {
      series: [
        { field: 'adjust_money_real', name: '调价金额' },
        { field: 'adjust_num', name: '调价次数' },
      ],
      axes: ['调价金额(元)', '调价次数'],
    },
    usage: {
      series: [
        { field: 'adjust_money', name: '调价预占' },
        { field: 'adjust_money_real', name: '调价实占' },
      ],
      axes: ['使用金额(元)'],
    },
  },
  coupon: {
    analysis: {
      series: [
        { field: 'coupon_money_real', name: '发放金额' },
        { field: 'coupon_num', name: '发放次数' },
      ],
      axes: ['发放金额(元)', '发放次数'],
    },
    usage: {
      series: [
        { field: 'coupon_money', name: '发放金额' },
        { field: 'coupon_money_real', name: '使用金额' },
      ],
      axes: ['金额(元)'],
    },
  },
};

export const seriesColors = [colors.red, colors.blue];

/** The first month of each other year names it. */
export function monthLabels(months: readonly FundMonth[]) {
  const keys = months.map(({ time_key }) => String(time_key));
  return keys.map((key, place) => {
    const year = key.slice(0, 4);
    const isNewYear = place > 0 && keys[place - 1].slice(0, 4) !== year;
    return `${isNewYear ? `${year}年` : ''}${Number(key.slice(4, 6))}月`;
  });
}

/** The next multiple of four above all values, for axes in four steps. */
export const axisMaximum = (values: readonly number[]) =>
  4 * (Math.floor(Math.ceil(Math.max(0, ...values)) / 4) + 1);

const line = { show: true, lineStyle: { color: colors.grey } };

/** The chart of a kind of fees, and the names of its two series. */
export function fundChart(kind: FeeKind, chart: 'analysis' | 'usage', months: readonly FundMonth[]) {
  const { series, axes } = charts[kind][chart];
  const values = series.map(({ field }) => months.map(month => Number(month[field]) || 0));
  const isBar = chart === 'usage';
  const scales = axes.length > 1 ? values.map(axisMaximum) : [axisMaximum(values.flat())];
  const option: ChartViewOption = {
    color: seriesColors,
    grid: { top: 54, bottom: 48, left: 56, right: axes.length > 1 ? 48 : 16 },
    tooltip: {
      trigger: 'axis',
      axisPointer: { type: isBar ? 'none' : 'line', lineStyle: { color: colors.grey } },
      backgroundColor: 'rgba(50, 50, 50, 0.9)',
      textStyle: { fontSize: 10, color: colors.white },
    },
    xAxis: [
      {
        type: 'category',
        data: monthLabels(months),
        boundaryGap: isBar,
        axisLine: line,
        axisTick: { show: false },
      },
    ],
    yAxis: axes.map((name, place) => ({
      type: 'value',
      name,
      min: 0,
      max: scales[place],
      interval: scales[place] / 4,
      // Without commas.
      axisLabel: { formatter: String },
      axisLine: line,
      axisTick: { show: false },
      splitLine: { show: place === 0, lineStyle: { type: 'dashed', color: isBar ? colors.grey : '#AAAAAA' } },
    })),
    series: series.map(({ name }, place) => {
      const shared = { name, data: values[place], yAxisIndex: axes.length > 1 ? place : 0 };
      if (isBar) return { ...shared, type: 'bar', barWidth: 8, itemStyle: { borderRadius: [4, 4, 0, 0] } };
      return { ...shared, type: 'line', showSymbol: false, symbolSize: 4 };
    }),
  };
  return { option, names: series.map(({ name }) => name) };
}
