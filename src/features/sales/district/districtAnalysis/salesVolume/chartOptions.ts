import dayjs from 'dayjs';
import { isEmpty } from '#/platform/functions';
import { colors } from '#/ui/common/theme/colors';
import type { Amount, ChartOption, ValueAxis } from '#/ui/sales/charts';
import type { Shares, Trend, TrendPoint } from './records';

/** Above it, amounts are told in ten thousands. */
const MANY = 99_999;

const numberOf = (value: unknown) => Number(value) || 0;
const rounded = (value: number) => Number(value.toFixed(2));
const dayOf = ({ date_key }: TrendPoint) => (date_key ? dayjs(String(date_key)).format('MM.DD') : '');

interface Line {
  name: string;
  values: readonly Amount[];
}

/** The first line stands in front of the second. */
const lineChart = (
  days: readonly string[],
  lines: readonly Line[],
  axis: ValueAxis,
  formatter: (value: Amount) => string,
): ChartOption => ({
  xAxis: { data: days },
  yAxis: [{ border: true, ...axis }],
  series: lines.map(({ name, values }, place) => ({
    type: 'line',
    name,
    data: values,
    color: place === 0 ? colors.vermilion : colors.blue,
    legend: lines.length > 1,
  })),
  tooltip: { formatter },
});

const profitChart = (points: readonly TrendPoint[]) =>
  lineChart(
    points.map(dayOf),
    [{ name: '毛利率', values: points.map(point => 100 * numberOf(point.operating_profit_rate)) }],
    { axisLabel: { formatter: value => `${rounded(value)}%` } },
    value => `${numberOf(value).toFixed(2)}%`,
  );

function salesChart(now: readonly TrendPoint[], before: readonly TrendPoint[]) {
  const isMany = [...now, ...before].some(({ sales_sum_amount }) => numberOf(sales_sum_amount) > MANY);
  const shown = ({ sales_sum_amount: amount }: TrendPoint) =>
    isEmpty(amount) ? '' : (numberOf(amount) / (isMany ? 10_000 : 1)).toFixed(2);
  const days = now.length < before.length ? before : now;
  return lineChart(
    days.map(dayOf),
    [
      { name: '本期', values: now.map(shown) },
      { name: '上期', values: before.map(shown) },
    ],
    { name: isMany ? '销售额(万元)' : '销售额(元)', min: 0, axisLabel: { formatter: rounded } },
    String,
  );
}

/** Nothing for a trend of an unknown form. */
export function trendOption({ list }: Trend): ChartOption | undefined {
  if (Array.isArray(list)) return profitChart(list);
  return list?.this && list.last && salesChart(list.this, list.last);
}

/** Nothing without a share to draw. */
export function sharesOption({ list }: Shares): ChartOption | undefined {
  const data = (list ?? []).map(({ nums, field_toast }) => ({ value: numberOf(nums), name: field_toast }));
  if (!data.some(({ value }) => value > 0)) return undefined;
  return {
    series: [
      {
        type: 'pie',
        radius: ['0%', '100%'],
        color: colors.blue,
        gap: 0,
        data,
        label: [
          ({ value }, total) => `${((100 * Number(value)) / total).toFixed(2)}%`,
          item => item.name ?? '',
        ],
      },
    ],
  };
}
