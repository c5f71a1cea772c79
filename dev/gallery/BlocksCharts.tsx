/*
 * Feeds the trend, share and ratio blocks with generated or literal figures and draws them one
 * under another. The day labels, amounts and order counts are built once, when the module loads,
 * and all three have one entry per day, so equal slices of them stay aligned. The line charts turn
 * these series into an option first and then hand it to a chart component, while the landscape
 * page asks for its option through a load callback. No randomness is used, so the charts look the
 * same on each start.
 */
import { LandscapeChartPage } from '#/features/sales/blocks/trends/LandscapeChartPage';
import { getLineChartOption } from '#/features/sales/blocks/trends/lineChart';
import { NoFigures } from '#/features/sales/blocks/trends/NoFigures';
import { RatioCardList, salesRatio } from '#/features/sales/blocks/trends/RatioCardList';
import { ShareRing } from '#/features/sales/blocks/trends/ShareRing';
import { trendChart } from '#/features/sales/blocks/trends/trendChart';
import { View } from '#/ui/common/primitives';
import { deviceWidth } from '#/ui/common/theme/palette';
import { Chart } from '#/ui/sales/charts';
import { ChartView } from '#/ui/sales/optionCharts';
import { PageSample, type SamplePageProps } from './PageSample';
import { Sample } from './Sample';

/**
 * day counts from 0, so 1 is added, and the padding keeps two digits: the labels run from 12-01 to
 * 12-31.
 */
const labels = Array.from({ length: 31 }, (_, day) => `12-${String(day + 1).padStart(2, '0')}`);
/**
 * A smooth wave around 90,000 that stays between 30,000 and 150,000. Day 0 gives exactly 90,000,
 * and day 6 gives 90,000 + 60,000 * sin(1.5), about 149,850, close to the peak.
 */
const amounts = labels.map((_, day) => Math.round(90_000 + 60_000 * Math.sin(day / 4)));
/**
 * The remainder scatters the counts between 40 and 62: day 3 gives 40 + 21 = 61 and day 4 gives 40
 * + 5 = 45. As 7 and 23 share no factor, a count returns only after 23 days.
 */
const orders = labels.map((_, day) => 40 + ((day * 7) % 23));

/**
 * The two lines name different axes because amounts reach about 150,000 while orders stay below
 * 63; on one shared scale the orders would look like a flat line at the bottom.
 */
const amountLine = { name: '销售额', values: amounts, color: '#FF5615', axis: '金额', unit: '元' };
const orderLine = { name: '订单数', values: orders, color: '#3172F6', axis: '订单数', unit: '单' };

/**
 * days is what load below reads to decide how many points to keep, so it must not exceed the 31
 * that exist.
 */
const comparisons = [
  { name: '日对比', days: 31 },
  { name: '周对比', days: 5 },
];

/**
 * Labels and values are cut to the same number of days; cutting just one of them would leave
 * points without a label or labels without a point. service receives two answers of the same
 * shape, a filled chart and one with no labels and no lines.
 */
const Landscape = ({ service }: SamplePageProps) => (
  <LandscapeChartPage
    title="销售额趋势分布"
    comparisons={comparisons}
    load={({ days }) =>
      service(
        trendChart(labels.slice(0, days), [{ ...amountLine, values: amounts.slice(0, days) }]),
        trendChart([], []),
      )
    }
  />
);

/**
 * The values add up to 100 (41.26 + 27.5 + 18.04 + 13.2), so they can be read as percentages. Keep
 * that sum when changing one of them.
 */
const shares = [
  { name: '川菜馆', value: 41.26 },
  { name: '火锅店', value: 27.5 },
  { name: '早餐店', value: 18.04 },
  { name: '其他商户类型', value: 13.2 },
];

/**
 * Chosen for the awkward cases: an amount above a million with a decimal, a long class name, and a
 * negative amount whose proportion is 0.
 */
const categories = [
  { class_name: '蔬菜', amount: 1_286_021.5, proportion: 41.26, range: 1 },
  { class_name: '米面粮油及各类调味干货', amount: 86_021, proportion: 27.5, range: 2 },
  { class_name: '冻品', amount: -1200, proportion: 0, range: 0 },
];

const points = (values: readonly number[]) => values.map(value => ({ value }));

/**
 * lists, names and yAxis keep the same order, amounts first and frequency second, so an entry
 * moved in one has to move in the others. Points and labels are both cut to seven days.
 */
const twoLines = getLineChartOption({
  lists: [points(amounts.slice(0, 7)), points(orders.slice(0, 7))],
  names: ['订单额', '频次'],
  xAxis: { data: labels.slice(0, 7) },
  yAxis: [{ name: '金额（元）' }, { name: '频次（次）' }],
});

/** Trends and shares. */
export default function BlocksCharts() {
  // The charts take a number for their width, so deviceWidth - 24 leaves 12 free on either side.
  // salesRatio is called through an arrow function so that it gets the category alone, without the
  // index and array that map would add.
  return (
    <>
      <Sample name="trendChart, small">
        <Chart option={trendChart(labels, [amountLine], true)} width={deviceWidth - 24} height={220} />
      </Sample>
      <Sample name="trendChart, two lines">
        <Chart option={trendChart(labels, [amountLine, orderLine])} width={deviceWidth - 24} height={260} />
      </Sample>
      <PageSample loads name="LandscapeChartPage" page={Landscape} />
      <Sample name="ShareRing">
        <ShareRing shares={shares} width={deviceWidth - 24} height={300} />
      </Sample>
      <Sample name="NoFigures">
        <NoFigures tip="当前日期暂无销售品类数据" />
      </Sample>
      <Sample name="RatioCardList">
        <View style={{ marginHorizontal: -12 }}>
          <RatioCardList cards={categories.map(category => salesRatio(category))} />
        </View>
      </Sample>
      <Sample name="getLineChartOption">
        <ChartView option={twoLines} height={280} />
      </Sample>
    </>
  );
}
