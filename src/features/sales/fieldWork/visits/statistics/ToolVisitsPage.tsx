import { StyleSheet, Text, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { updateMockBdIdIfNeeded } from '#/shell/sales/request/mockIds';
import { SalesList } from '#/shell/sales/SalesList';
import { colors } from '#/ui/common/theme/colors';
import { commonStyles } from '#/ui/sales/commonStyles';
import { NoDataText } from '#/ui/sales/placeholders/NoDataText';
import { PageHeader } from '#/ui/sales/titleBars/PageHeader';
import { visitOperations } from '../operations';
import { dateFields, type PeriodSearch } from '../shared/periods/periods';
import { VisitPeriodBar } from '../shared/periods/VisitPeriodBar';
import type { ToolVisitRecord } from '../shared/records';
import { salespersonFields } from './salesperson';
import { VisitLinkCard } from './VisitLinkCard';

const { getBdUseToolsGroupList } = callsOf(visitOperations);

interface Params {
  type?: string;
  saleId?: Id;
  positionId?: Id;
  companyId?: Id;
}

/** What was done without being at the merchant's: by one salesperson in a period, or for one merchant. */
export default class ToolVisitsPage extends PageBase<Params> {
  private readonly isOfSaler = this.getParam('type') === 'SALER';
  private readonly salesId = this.getParam('saleId');
  private readonly positionId = this.getParam('positionId');

  private readonly list = new PagedList<ToolVisitRecord, PeriodSearch | undefined, Id>({
    end: 'empty page',
    load: async ({ pageNum: page, pageSize: size }, search) => {
      const query = search
        ? {
            ...salespersonFields(this.salesId, this.positionId),
            groupby: 'company',
            data_type: search.periodKey,
            ...dateFields(search),
          }
        : { groupby: 'date', comp_id: this.getParam('companyId') };
      const { record_list: rows, total_count: rest = 0 } = await getBdUseToolsGroupList({
        size,
        page,
        ...query,
      });
      return { rows, rest };
    },
  });

  override componentDidMount() {
    // The bar of periods loads the list of a salesperson.
    if (this.isOfSaler) this.untilUnmount(updateMockBdIdIfNeeded(this.salesId, this.positionId));
    else this.list.refresh();
  }

  private readonly open = (visit: ToolVisitRecord) =>
    this.goPage('ViewVisitDetail', {
      companyId: visit.company_id,
      date: visit.date_key,
      saleId: visit.bd_id,
      positionId: visit.position_id,
      type: this.getParam('type'),
      isToolVisit: true,
    });

  private readonly renderVisit = ({ item }: { item: ToolVisitRecord }) => (
    <VisitLinkCard
      title={this.isOfSaler ? item.company_name : `${item.visit_day ?? ''} ${item.visit_weekday ?? ''}`}
      onPress={() => this.open(item)}
    >
      {this.isOfSaler && <Text style={styles.note}>{item.company_id}</Text>}
      <Text style={styles.text}>{`${item.event_num ?? 0}项未到店操作`}</Text>
      <Text numberOfLines={1} style={styles.note}>
        {item.tools_name}
      </Text>
      {!this.isOfSaler && <Text style={styles.seller}>{`销售：${item.bd_name ?? ''}`}</Text>}
    </VisitLinkCard>
  );

  override render() {
    return (
      <View style={commonStyles.page}>
        <PageHeader title="未到店操作">
          {this.isOfSaler && <VisitPeriodBar compact onSearch={this.list.show} />}
        </PageHeader>
        <Text style={styles.count}>{`当前拜访数：${this.list.rest ?? '-'}`}</Text>
        <SalesList
          list={this.list}
          emptyText={<NoDataText text="没有拜访记录" />}
          loadAllText="没有更多数据"
          ItemSeparatorComponent={null}
          renderItem={this.renderVisit}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  count: { paddingHorizontal: 16, paddingVertical: 10, fontSize: 14, color: colors.ink },
  text: { fontSize: 14, color: colors.ink },
  note: { fontSize: 12, color: colors.grey },
  seller: {
    marginTop: 4,
    paddingTop: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.silver,
    fontSize: 12,
    textAlign: 'right',
    color: colors.darkGrey,
  },
});
