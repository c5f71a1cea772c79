import { StyleSheet } from 'react-native';
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { PageBase } from '#/shell/sales/PageBase';
import type { RouteName } from '#/shell/sales/routeNames';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { addPageTracer } from '#/telemetry/pageNames';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { RequestRow } from './RequestRow';
import type { SourcingRequestRecord } from './records';
import { requestHistory } from './shared/requestHistory';

const clicks = salesClickIds.DemandCommodityList;

interface Params {
  companyId?: Id;
  from?: RouteName;
  comp_type?: string | number;
}

/** The goods that the salesperson has asked for, in one merchant's name or in everybody's. */
export default class RequestListPage extends PageBase<Params> {
  private readonly companyId: Id | undefined = this.getParam('companyId');

  /** Where the way back from similar goods leads. */
  private readonly from = this.getParam('from') || 'DemandCommodityList';

  private readonly list = new PagedList<SourcingRequestRecord>({
    // Pages may be short before the last one.
    end: 'empty page',
    idOf: ({ id }) => id,
    load: ({ pageNum, pageSize }) => requestHistory({ companyId: this.companyId, pageNum, pageSize }),
  });

  override componentDidMount() {
    addPageTracer(this, { comp_id: this.companyId });
    this.list.refresh();
  }

  private readonly add = () => {
    this.clickTrace(clicks.addGoods, { comp_id: this.companyId });
    this.goPage('DemandCommodityNew', {
      companyId: this.companyId,
      from: this.from,
      comp_type: this.getParam('comp_type'),
    });
  };

  private showSimilar({ id }: SourcingRequestRecord) {
    this.clickTrace(clicks.similar, { comp_id: this.companyId, sku_id: id });
    this.goPage('ViewDemandSimilarList', { id, companyId: this.companyId, from: this.from });
  }

  override render() {
    return (
      <SalesPage title="寻品提交" right="新增" styles={barStyles} onPressRight={this.add}>
        <SalesList
          list={this.list}
          emptyText="暂无数据"
          contentContainerStyle={styles.list}
          renderItem={({ item }) => <RequestRow request={item} onSimilar={() => this.showSimilar(item)} />}
        />
      </SalesPage>
    );
  }
}

const barStyles = { link: { fontSize: 16, color: colors.blue } };

const styles = StyleSheet.create({
  list: { padding: 12 },
});
