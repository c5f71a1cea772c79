import { AnswerView } from '#/shell/common/AnswerView';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { Tabs } from '#/ui/sales/Tabs';
import { KindFees } from './KindFees';
import { feeOperations } from './operations';
import type { FeeKind, KindConfig } from './records';

const { getExpensesConfig } = callsOf(feeOperations);

const kinds: readonly { kind: FeeKind; label: string }[] = [
  { kind: 'adjust', label: '商品调价' },
  { kind: 'coupon', label: '优惠券' },
];

interface State {
  /** Nothing until the user chooses: then the first kind that he has. */
  kind?: FeeKind;
}

/** What the salesperson's marketing money was spent on. */
export default class FeesPage extends PageBase<object, State> {
  override state: State = {};

  private readonly load = async () => getExpensesConfig();

  private readonly changeKind = ({ kind, label }: (typeof kinds)[number]) => {
    this.clickTrace(salesClickIds.ViewMyFundUse.tab1, {
      sale_id: sessionInfo.app.sales_id,
      select_bar_type: label,
    });
    this.setState({ kind });
  };

  private renderKinds(config: readonly KindConfig[], chosen: FeeKind | undefined) {
    const configOf = (kind: FeeKind) => config.findLast(({ second_html }) => second_html === kind);
    const offered = kinds.filter(({ kind }) => configOf(kind));
    const shown = offered.find(({ kind }) => kind === chosen) ?? offered.at(0);
    if (!shown) return null;
    return (
      <>
        <Tabs
          tabs={offered}
          activeTab={offered.indexOf(shown)}
          visibleTabsCount={2}
          onChange={this.changeKind}
        />
        <KindFees
          key={shown.kind}
          kind={shown.kind}
          filters={configOf(shown.kind)?.second_filter_itmes ?? []}
        />
      </>
    );
  }

  override render() {
    const { kind } = this.state;
    return (
      <SalesPage title="营销费用使用">
        <AnswerView isLasting load={this.load}>
          {config => this.renderKinds(config, kind)}
        </AnswerView>
      </SalesPage>
    );
  }
}
