import { StyleSheet, View } from 'react-native';
import { imageURL, resizeImageUrl } from '#/platform/images';
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { GoodItems } from '#/ui/sales/cards/SalesOrder/GoodItems';
import { Tabs } from '#/ui/sales/Tabs';
import { ReplenishRecordList } from '../../replenishRecords/shared/ReplenishRecordList';
import { CaseHistory } from '../shared/CaseHistory';
import { type AfterSaleListRow, isWholeOrder } from '../shared/historyRecords';
import { openPastCase } from '../shared/openCase';
import { caseOperations } from '../shared/operations';
import { describeCase, quantityOf } from './caseTexts';

const { getAfterList } = callsOf(caseOperations);
const clicks = salesClickIds.ViewAfterSaleList;

const tabs = ['售后', '补货'] as const;
const tabClicks = [clicks.afterSale, clicks.replenishment];

/** Older records aren't shown. */
const LATEST = 20;

interface Params {
  companyId: Id;
}

/** What a merchant has asked for after his orders, and what salespeople have bought for him. */
export default class MerchantCasesPage extends PageBase<Params, { tab: number }> {
  override state = { tab: 0 };

  private readonly isKnown = this.checkParams(['companyId']);
  private readonly companyId = this.getParam('companyId');
  private readonly records = new PagedList<AfterSaleListRow>({
    end: 'first answer',
    load: async () => (await getAfterList({ page: 1, company_id: this.companyId, per_page: LATEST })).rows,
  });

  override componentDidMount() {
    if (this.isKnown) this.records.refresh();
  }

  private readonly changeTab = (_: string, tab: number) => {
    this.clickTrace(tabClicks[tab], { comp_id: this.companyId });
    this.setState({ tab });
  };

  private readonly renderRecord = ({ item: record }: { item: AfterSaleListRow }) => {
    const isWhole = isWholeOrder(record);
    const entries = (isWhole ? record.compensateInfos : record.oiListDeail) ?? [];
    const { name } = record;
    const pic = resizeImageUrl(imageURL(record.pic), 54, 54);
    const format = quantityOf(record);
    return (
      <CaseHistory
        time={record.c_t_str}
        goods={
          !isWhole && (
            <View style={styles.goods}>
              <GoodItems item={{ name, pic, format }} showImg />
            </View>
          )
        }
        pictures={record.pics}
        cases={entries.map(entry => ({
          ...describeCase(entry, isWhole),
          status: entry.status_text,
          onPress: () => openPastCase(this, { company_id: this.companyId }, { row: record, entry, format }),
        }))}
      />
    );
  };

  override render() {
    const { tab } = this.state;
    return (
      <SalesPage title="售后/补货记录">
        <Tabs
          tabs={tabs}
          activeTab={tab}
          styles={{ inActiveTextStyle: styles.tab }}
          onChange={this.changeTab}
        />
        {tab === 0 ? (
          <SalesList
            list={this.records}
            emptyText="暂无售后信息"
            styles={{ itemSeparator: { height: 11 } }}
            renderItem={this.renderRecord}
          />
        ) : (
          <ReplenishRecordList companyId={this.companyId} />
        )}
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  tab: { fontWeight: 'bold' },
  goods: { paddingVertical: 4, paddingHorizontal: 11 },
});
