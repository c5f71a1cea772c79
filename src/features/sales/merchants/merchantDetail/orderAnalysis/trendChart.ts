import dayjs from 'dayjs';
import { getLineChartOption, getMaxMin } from '#/features/sales/blocks/trends/lineChart';
import { numberOf } from '../shared/orderRecords';
import type { TrendPoint } from './records';

/** What the chart can show of a merchant's orders. */
export const FIGURES = [
  { label: '订单额', value: '1', key: 'amount', unit: '金额（元）' },
  { label: '品类', value: '2', key: 'dis_class1_num', unit: '品类（个）' },
  { label: '频次', value: '3', key: 'order_days', unit: '频次（次）' },
] as const;

export const chosenFigures = (chosen: readonly string[]) =>
  FIGURES.filter(({ value }) => chosen.includes(value));

function axisOf(name: string, points: readonly { value: number }[]) {
  const bounds = getMaxMin([points]);
  if (!bounds) return { name };
  const min = Math.floor(0.6 * bounds.min);
  const max = Math.ceil(1.1 * bounds.max);
  return { name, min, max, interval: (max - min) / 4 };
}

export function trendChart(trending: readonly TrendPoint[], chosen: readonly string[]) {
  const figures = chosenFigures(chosen);
  const lists = figures.map(({ key }) => trending.map(point => ({ value: numberOf(point[key]) })));
  return getLineChartOption({
    lists,
    names: figures.map(({ label }) => label),
    xAxis: { data: trending.map(({ date_key }) => dayjs(String(date_key)).format('MM-DD')) },
    yAxis: figures.map(({ unit }, index) => axisOf(unit, lists[index])),
  });
}
