import { callsOf } from '#/shell/sales/feature';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { LandscapeChartPage } from '../../blocks/trends/LandscapeChartPage';
import { type CompanyKind, companyKinds, companyTrend } from './charts';
import { daysAgo } from './days';
import { FiguresPage, type FiguresParams } from './FiguresPage';
import { salesFiguresOperations } from './operations';

const { getCompanyTrend } = callsOf(salesFiguresOperations);
const clicks = salesClickIds.ViewCustomerTrend;

const comparisons = [
  { name: '日对比', is_week: 0, click: clicks.dailyComparison },
  { name: '周对比', is_week: 1, click: clicks.weeklyComparison },
];

interface Params extends FiguresParams {
  isVip?: CompanyKind;
}

/** How many merchants of some kind there are, by day or by week. */
export default class CustomerTrendPage extends FiguresPage<Params> {
  private get kind(): CompanyKind {
    const kind = this.params?.isVip ?? 'normal';
    return kind in companyKinds ? kind : 'normal';
  }

  override render() {
    return (
      <LandscapeChartPage
        title={companyKinds[this.kind].title}
        onBack={() => this.leaveWith(clicks.back)}
        comparisons={comparisons}
        load={async ({ is_week }) => {
          const day = daysAgo(1);
          const { list } = await getCompanyTrend({ ...this.subject, startDate: day, endDate: day, is_week });
          return companyTrend(list, this.kind);
        }}
        onChoose={({ click }) => this.report(click)}
        onTouch={() => this.report(clicks.chart)}
      />
    );
  }
}
