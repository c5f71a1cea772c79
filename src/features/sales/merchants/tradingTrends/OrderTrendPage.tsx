import { fromJson } from '#/platform/functions';
import { PageBase } from '#/shell/sales/PageBase';
import { addPageTracer } from '#/telemetry/pageNames';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { LandscapeChartPage } from '../../blocks/trends/LandscapeChartPage';
import { orderTrend } from './orderTrend';

const clicks = salesClickIds.ViewOrderTrender;

const comparisons = [
  { name: '日对比', filter_type: 1, click: clicks.dailyComparison },
  { name: '周对比', filter_type: 2, click: clicks.weeklyComparison },
  { name: '月对比', filter_type: 3, click: clicks.monthlyComparison },
];

interface Params {
  baseParams?: string;
}

/** How a merchant's orders go, as large as the phone. */
export default class OrderTrendPage extends PageBase<Params> {
  private readonly merchant = fromJson<{ comp_id?: string }>(this.params?.baseParams) ?? {};

  override componentDidMount() {
    addPageTracer(this, { comp_id: this.merchant.comp_id ?? 0 });
  }

  private report(click: number) {
    this.clickTrace(click, { comp_id: this.merchant.comp_id });
  }

  override render() {
    return (
      <LandscapeChartPage
        title="订单趋势分析"
        comparisons={comparisons}
        load={({ filter_type }) => orderTrend({ filter_type, ...this.merchant })}
        onChoose={({ click }) => this.report(click)}
        onBack={() => {
          this.report(clicks.back);
          this.goBack();
        }}
      />
    );
  }
}
