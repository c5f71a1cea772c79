import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DotLegend } from '#/features/sales/blocks/DotLegend';
import { getLineChartOption } from '#/features/sales/blocks/trends/lineChart';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { ChartView } from '#/ui/sales/optionCharts';
import { Tabs } from '#/ui/sales/Tabs';
import type { PurchasePoint } from '../records';
import { SectionTitle } from './SectionTitle';

const { week, month } = salesClickIds.ViewGoodDetail;

const WEEK = 7;
const lineColors = ['#FD615A', colors.blue] as const;

const lineStyle = { color: colors.grey };
const axisLook = { axisLine: { show: true, lineStyle }, axisTick: { show: false } };

/** From 0 to the next multiple of 5 above all values, in five steps. */
function axisOf(name: string, values: readonly number[]) {
  const top = Math.ceil(Math.max(0, ...values));
  const max = top + 5 - (top % 5);
  const splitLine = { lineStyle: { ...lineStyle, type: 'dashed' } };
  return { name, min: 0, max, interval: max / 5, ...axisLook, splitLine };
}

function trendOf(points: readonly PurchasePoint[]) {
  if (points.length === 0) return undefined;
  const amounts = points.map(({ sku_amount }) => Number(sku_amount) || 0);
  const counts = points.map(({ sku_nums }) => Number(sku_nums) || 0);
  const option = getLineChartOption({
    lists: [amounts, counts].map(values => values.map(value => ({ value }))),
    names: ['金额', '数量'],
    xAxis: { data: points.map(({ date_key }) => String(date_key ?? '')), ...axisLook },
    yAxis: [axisOf('金额(元)', amounts), axisOf('数量(个)', counts)],
    tooltip: {
      axisPointer: { lineStyle },
      backgroundColor: 'rgba(58, 58, 58, 0.96)',
      textStyle: { fontSize: 10, color: colors.white },
    },
  });
  return {
    ...option,
    color: [...lineColors],
    grid: { ...(option.grid as object), top: 54, bottom: 48 },
    legend: undefined,
  };
}

interface Props {
  /** Of the last thirty days, the latest last. */
  points: readonly PurchasePoint[];
  report: (click: number) => void;
}

/** How much of the goods the merchant has bought. */
export function PurchaseTrend({ points, report }: Props) {
  const [isWeek, setWeek] = useState(true);
  const option = useMemo(() => trendOf(isWeek ? points.slice(-WEEK) : points), [points, isWeek]);
  return (
    <View style={styles.section}>
      <SectionTitle zh="购买趋势" en="TREND" />
      <Tabs
        tabs={['近七日购买', '近30日购买']}
        showSeperator
        onChange={(_, index) => {
          report(index === 0 ? week : month);
          setWeek(index === 0);
        }}
      />
      <View style={styles.chart}>
        <ChartView option={option} height={300} />
      </View>
      <DotLegend
        marks={[
          [lineColors[0], '购买金额'],
          [lineColors[1], '购买数量'],
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingBottom: 8, backgroundColor: colors.white },
  chart: { marginTop: 12, marginHorizontal: 16 },
});
