/*
 * Draws the sales charts from fixed options: bars with a line on a second axis, two filled lines,
 * a pie, and small rings for percentages. The options are built at module load and keep their
 * identity across renders. Pressing the first chart stores the x label it reports, and the text
 * below changes from a hint to that day.
 */
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Text, View } from '#/ui/common/primitives';
import { Chart, type ChartOption } from '#/ui/sales/charts';
import { Sample } from './Sample';

const days = ['12-17', '12-18', '12-19', '12-20', '12-21', '12-22', '12-23'];

/**
 * The line is measured on the second axis and the bars on the first. Since 6000 is 100 times 60,
 * both peaks come out about equally high: 52 / 60 and 5208.90 / 6000 are each near 87%. Amounts
 * are strings here and counts are numbers. Each data list needs one value for each of the seven
 * days.
 */
const orders: ChartOption = {
  xAxis: { data: days, boundaryGap: 20 },
  yAxis: [
    { name: '金额(元)', min: 0, max: 6000, interval: 1000, border: true },
    { name: '商户数', min: 0, max: 60 },
  ],
  series: [
    {
      type: 'line',
      name: '下单商户',
      data: [32, 35, 28, 41, 44, 52, 47],
      color: '#FF9600',
      yAxisIndex: 1,
      legend: true,
    },
    {
      type: 'bar',
      name: '下单金额',
      data: ['3120.50', '3388.00', '2760.80', '4015.20', '4433.00', '5208.90', '4710.00'],
      color: '#3072F6',
      legend: true,
    },
  ],
  tooltip: {},
};

/**
 * The empty labels hold places, so that the 12 labels match the 12 values of each series: index 6
 * is 12时, with 92 today and 80 yesterday.
 */
const trend: ChartOption = {
  xAxis: { data: ['0时', '', '', '6时', '', '', '12时', '', '', '18时', '', '23时'] },
  yAxis: [{ name: '订单', border: true }],
  series: [
    {
      type: 'line',
      name: '今日',
      data: [12, 8, 5, 30, 66, 78, 92, 88, 70, 61, 40, 22],
      areaStyle: { opacity: 0.4 },
      legend: true,
    },
    {
      type: 'line',
      name: '昨日',
      data: [10, 9, 7, 24, 50, 71, 80, 85, 66, 58, 31, 18],
      color: '#2EC583',
      areaStyle: { opacity: 0.2 },
      legend: true,
    },
  ],
  tooltip: { formatter: value => `${value} 单` },
};

/**
 * Values are amounts, not percentages. They add up to 7640, so the largest slice is about 55% and
 * the smallest just over 1%, which tests very thin slices.
 */
const shares: ChartOption = {
  series: [
    {
      type: 'pie',
      radius: ['35%', '65%'],
      gap: 2,
      color: '#3072F6',
      label: [],
      data: [
        { name: '米面粮油', value: 4210 },
        { name: '调味品', value: 1830 },
        { name: '酒水饮料', value: 960 },
        { name: '冷冻食品', value: 340 },
        { name: '一次性用品', value: 210 },
        { name: '其他', value: 90 },
      ],
    },
  ],
};

/**
 * Expects a share from 0 to 100, since the grey slice is the remainder: 30 gives 30 and 70. At 0
 * or 100 one of the slices is empty. Shares up to 50 set antiClock, so of the rings below 0 and 30
 * do and 100 does not.
 */
const ring = (share: number): ChartOption => ({
  series: [
    {
      type: 'pie',
      radius: ['85%', '100%'],
      gap: 0,
      label: null,
      antiClock: share <= 50,
      data: [
        { value: share, color: '#3072F6' },
        { value: 100 - share, color: '#F5F5F5' },
      ],
    },
  ],
});
const rings = [0, 30, 100].map(share => ({ share, option: ring(share) }));

/** The charts of the sales pages. A finger that moves across shows the values. */
export default function SalesCharts() {
  // Follows the window: at a width of 375 the charts are 351 wide, and a resize renders them
  // again.
  const width = useWindowDimensions().width - 24;
  const [day, setDay] = useState('');
  return (
    <>
      <Sample name="Chart: bar and line">
        <Chart
          option={orders}
          width={width}
          height={280}
          padding={[60, 40, 40, 45]}
          onPress={({ xAxis }) => setDay(xAxis)}
        />
        <Text style={{ textAlign: 'center' }}>{day ? `${day} 的订单` : '按住图表查看当日数据'}</Text>
      </Sample>
      <Sample name="Chart: line">
        <Chart option={trend} width={width} height={260} padding={[60, 20, 40, 40]} />
      </Sample>
      <Sample name="Chart: pie">
        <Chart option={shares} width={width} height={260} padding={[10, 10, 10, 10]} />
        <View style={{ flexDirection: 'row', justifyContent: 'space-around' }}>
          {rings.map(({ share, option }) => (
            <View key={share} style={{ alignItems: 'center' }}>
              <Chart option={option} width={80} height={80} padding={[8, 0, 0, 0]} />
              <Text>{`${share}%`}</Text>
            </View>
          ))}
        </View>
      </Sample>
    </>
  );
}
