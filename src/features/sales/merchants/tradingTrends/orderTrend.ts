import { callsOf } from '#/shell/sales/feature';
import { colors } from '#/ui/common/theme/colors';
import { trendChart } from '../../blocks/trends/trendChart';
import { type TrendQuery, tradingTrendOperations } from './operations';

const { getOrderTrend } = callsOf(tradingTrendOperations);

/** What a merchant's orders came to, and how many goods were in them, by day (1), week (2) or month (3). */
export async function orderTrend(query: TrendQuery, isSmall = false) {
  const { list = [] } = await getOrderTrend(query);
  return trendChart(
    list.map(({ display_date }) => display_date),
    [
      {
        name: '金额',
        values: list.map(({ amount }) => Number(amount ?? 0).toFixed(2)),
        color: colors.vermilion,
        axis: '金额',
        unit: '元',
      },
      {
        name: '数量',
        values: list.map(({ sku_nums }) => sku_nums ?? 0),
        color: '#3172F6',
        axis: 'SKU数量',
        unit: '个',
      },
    ],
    isSmall,
  );
}
