import { callsOf } from '#/shell/sales/feature';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { dayKey } from '#/ui/common/calendar/dates';
import { LandscapeChartPage } from '../../blocks/trends/LandscapeChartPage';
import { amountTrend } from './charts';
import { FiguresPage } from './FiguresPage';
import { salesFiguresOperations } from './operations';

const { getAmountTrend } = callsOf(salesFiguresOperations);
const clicks = salesClickIds.ViewSaleTrender;

const comparisons = [
  { name: '日对比', is_week: 0, click: clicks.dailyComparison },
  { name: '周对比', is_week: 1, click: clicks.weeklyComparison },
];

/** How sales go, by day or by week. */
export default class SaleTrendPage extends FiguresPage {
  override render() {
    return (
      <LandscapeChartPage
        title="销售额趋势"
        onBack={() => this.leaveWith(clicks.back)}
        comparisons={comparisons}
        load={async ({ is_week }) => {
          const { list } = await getAmountTrend({ ...this.subject, datekey: dayKey(), is_week });
          return amountTrend(list);
        }}
        onChoose={({ click }) => this.report(click)}
      />
    );
  }
}
