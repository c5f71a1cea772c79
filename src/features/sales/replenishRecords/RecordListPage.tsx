/*
 * Lists the goods that were bought for a merchant and opens the details of a record. When an order
 * is given, the records are filtered on the phone, so one load of the list may take several
 * requests. The page therefore counts the service's pages itself, apart from the page numbers of
 * the list. Loading starts once the parameters have been checked.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Button } from '#/common-components/sales/Button';
import { isEmpty } from '#/platform/functions';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { AmountRow } from './AmountRow';
import { GoodsPicture, GoodsRow } from './GoodsRow';
import { type ReplenishRecord, replenishRecordOperations } from './operations';

const { fetchReplenishDetailList } = callsOf(replenishRecordOperations);

/**
 * A single kind gets the full row, where the spread of ssu supplies price, format and num. Several
 * kinds shrink to a strip of pictures that scrolls sideways. The caller leaves out an empty list,
 * so there is a first element to read.
 */
function Goods({ goods }: { goods: NonNullable<ReplenishRecord['oiList']> }) {
  const [only] = goods;
  if (goods.length === 1) return <GoodsRow image={only.item_pic} name={only.sku_name} {...only.ssu} />;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.pictures}>
      {goods.map(({ item_pic }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: goods have nothing that tells them apart
        <GoodsPicture key={index} image={item_pic} />
      ))}
    </ScrollView>
  );
}

/** What salespeople have bought for a merchant, or only for one order of his. */
export default class RecordListPage extends PageBase {
  private readonly companyId = this.getParam('companyId');
  private readonly orderId = this.getParam('orderId');
  /** The last page that was asked for. */
  private page = 0;

  private readonly list = new PagedList<ReplenishRecord>({
    end: 'empty page',
    // The list's pageNum only tells a fresh start from a continuation. If the first load had to go
    // through service pages 1 to 3 to find a match, the list's page 2 begins at service page 4.
    load: async ({ pageNum }) => {
      // A refresh asks for page 1 again, so the count has to start over or the first records would
      // be left out.
      if (pageNum === 1) this.page = 0;
      // Whole pages may be about other orders.
      for (;;) {
        this.page += 1;
        const query = { company_id: this.companyId, page: this.page };
        const { data } = await fetchReplenishDetailList(query);
        const rows = data?.rows ?? [];
        // Without an order every record stays. With one the comparison is strict, so the number
        // 88000 does not match the text "88000".
        const shown = rows.filter(
          ({ goodsOrderId }) => isEmpty(this.orderId) || goodsOrderId === this.orderId,
        );
        // A page whose rows were all filtered out must not be returned, since the list takes an
        // empty page for the end. Only a service page without rows ends the search empty-handed.
        if (shown.length > 0 || rows.length === 0) return shown;
      }
    },
  });

  override componentDidMount() {
    // The merchant's id goes into every request, so the first one waits for the check.
    this.checkParams(['companyId'], () => this.list.refresh());
  }

  /**
   * The order comes from the record, not from the page's own parameter, which is absent when all
   * orders are listed.
   */
  private open({ goodsOrderId, replenishOrderNo }: ReplenishRecord) {
    const { companyId } = this;
    this.goPage('ViewReplenishRecordDetail', {
      companyId,
      orderId: goodsOrderId,
      replenishOrderNo,
      referrer: 'ViewReplenishRecord',
    });
  }

  override render() {
    return (
      <SalesPage title="补货记录" onPressLeft={this.goBack}>
        <SalesList
          list={this.list}
          emptyText="暂无补货信息"
          ItemSeparatorComponent={null}
          renderItem={({ item }) => (
            <View style={styles.card}>
              <View style={styles.line}>
                <Text style={styles.time}>{item.accept_time}</Text>
                <Text style={[styles.state, item.payStatus === 0 && styles.unpaid]}>
                  {item.payStatus === 0 ? '未收款' : '已收款'}
                </Text>
              </View>
              {!isEmpty(item.oiList) && <Goods goods={item.oiList ?? []} />}
              <Text style={styles.time}>销售补货</Text>
              <AmountRow isTotal label="应收款：" amount={item.customerPayTotal} />
              <Button type="ghost-primary" style={styles.button} onPress={() => this.open(item)}>
                查看详情
              </Button>
            </View>
          )}
        />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  card: { gap: 12, marginBottom: 12, padding: 16, backgroundColor: '#FFFFFF' },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  time: { fontSize: 12, color: '#999999' },
  state: { fontSize: 14, fontWeight: 'bold', color: '#666666' },
  unpaid: { color: '#FF5615' },
  pictures: { gap: 12 },
  button: { alignSelf: 'flex-end', width: 88, height: 32 },
});
