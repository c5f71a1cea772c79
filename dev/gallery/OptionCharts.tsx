/*
 * Passes fixed echarts option records to ChartView, so that line, bar and ring charts can be
 * looked at without a service. The data is computed or written out once when the module loads, and
 * the component reuses the same records on each render. The one piece of state is a touch counter,
 * which the line chart raises and the text below it shows. The last sample also renders a
 * ChartView with no option at all.
 */
import { useState } from 'react';
import { Text, View } from '#/ui/common/primitives';
import { ChartView, type ChartViewOption } from '#/ui/sales/optionCharts';
import { Sample } from './Sample';

/**
 * Indexes 0 to 6 give 11-24 to 11-30 and the rest start December: index 7 gives 12-1, index 29
 * gives 12-23.
 */
const days = Array.from({ length: 30 }, (_, day) => `${day < 7 ? 11 : 12}-${day < 7 ? 24 + day : day - 6}`);
/**
 * A sine wave plus a five-day sawtooth. The results run from 12 to 121, inside the fixed 0 to 125
 * axis.
 */
const amounts = days.map((_, day) => 60 + Math.round(50 * Math.sin(day / 3) + (day % 5) * 3));
const counts = days.map((_, day) => 2 + ((day * 7) % 11));

const axis = { type: 'value', axisLine: { show: true }, splitLine: { show: false } } as const;

/**
 * Both axes have five steps (125 / 25 and 15 / 3), so their ticks share the same heights. The
 * split lines are off, and the dashed mark lines at the left axis's ticks serve as the grid for
 * both.
 */
const trend: ChartViewOption = {
  color: ['#FD615A', '#3072F6'],
  grid: { top: 54, bottom: 48 },
  tooltip: {
    trigger: 'axis',
    axisPointer: { lineStyle: { color: '#999999' } },
    backgroundColor: 'rgba(58,58,58,0.96)',
    textStyle: { color: '#fff', fontSize: 10 },
  },
  xAxis: { type: 'category', boundaryGap: false, data: days, axisTick: { show: false } },
  yAxis: [
    { ...axis, name: '金额(元)', min: 0, max: 125, interval: 25 },
    { ...axis, name: '数量(个)', min: 0, max: 15, interval: 3 },
  ],
  series: [
    {
      type: 'line',
      name: '金额',
      data: amounts,
      showSymbol: false,
      markLine: {
        silent: true,
        symbol: 'none',
        label: { show: false },
        lineStyle: { color: '#999999', type: 'dashed' },
        data: [0, 25, 50, 75, 100, 125].map(yAxis => ({ yAxis })),
      },
    },
    { type: 'line', name: '数量', data: counts, yAxisIndex: 1, showSymbol: false },
  ],
};

const bar = { type: 'bar', barWidth: 8, itemStyle: { borderRadius: [4, 4, 0, 0] } } as const;

const usage: ChartViewOption = {
  color: ['#FD615A', '#3072F6'],
  legend: { bottom: 10, icon: 'circle', itemHeight: 8, itemGap: 24, selectedMode: false },
  grid: { left: 50, top: 40, right: 25, bottom: 70 },
  tooltip: { trigger: 'axis', axisPointer: { type: 'none' } },
  xAxis: { type: 'category', data: ['2025年11月', '12月', '2026年1月', '2月', '3月'] },
  yAxis: { type: 'value', name: '金额(元)', axisLabel: { formatter: (value: number) => `${value / 1000}k` } },
  series: [
    { ...bar, name: '预占金额', data: [8200, 9400, 10200, 6100, 7800] },
    { ...bar, name: '实占金额', data: [7600, 9100, 8800, 5900, 4300] },
  ],
};

/**
 * Values are plain counts, and echarts works out {d}: 46 of 84 visits is about 54.8%.
 */
const visits: ChartViewOption = {
  tooltip: { trigger: 'item', formatter: '{a} <br/> {b}: {c} ({d}%)' },
  series: [
    {
      name: '访问来源',
      type: 'pie',
      radius: ['50%', '65%'],
      label: { formatter: '{b}\n{d}%' },
      data: [
        { name: '计划拜访', value: 46 },
        { name: '临时拜访', value: 21 },
        { name: '陌生拜访', value: 12 },
        { name: '陪访', value: 5 },
      ],
    },
  ],
};

/** Charts that are described as records of the echarts library. */
export default function OptionCharts() {
  const [touches, setTouches] = useState(0);
  return (
    <>
      <Sample name="ChartView: lines">
        <ChartView option={trend} height={300} onTouch={() => setTouches(touches + 1)} />
        <Text style={{ textAlign: 'center' }}>{`触摸 ${touches} 次`}</Text>
      </Sample>
      <Sample name="ChartView: bars">
        <ChartView option={usage} height={300} />
      </Sample>
      <Sample name="ChartView: ring, and nothing to draw">
        <ChartView option={visits} height={250} />
        <View style={{ backgroundColor: '$page_bg_color' }}>
          <ChartView height={40} />
        </View>
      </Sample>
    </>
  );
}
