/*
 * Lists recharges page by page and links further ones to the salesperson by scanning. A scanned
 * code goes to getPayInfoByRechargeId as the payment order's number; once that succeeds the list
 * is reloaded, and the salesperson is asked whether to scan another. RechargeCard draws each
 * record.
 */
import { StyleSheet, Text, View } from 'react-native';
import { DarkPage } from '#/features/sales/blocks/DarkPage';
import { scanBarcode } from '#/features/sales/blocks/scanBarcode';
import { isEmpty } from '#/platform/functions';
import { handleFloat } from '#/platform/numbers';
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { confirm } from '#/ui/common/popups/confirm';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { StoreTitle } from '#/ui/sales/cards/StoreCardItem/StoreTitle';
import { DottedLine } from '#/ui/sales/placeholders/DottedLine';
import { couponOperations } from './operations';
import type { RechargeRecord } from './records';

const { getPayListByBdId, getPayInfoByRechargeId } = callsOf(couponOperations);

/**
 * Empty tags are left out, so they draw no bare frame. A tag's text is its key, so the level and
 * the transaction type must not read the same.
 */
const RechargeCard = ({ recharge }: { recharge: RechargeRecord }) => (
  <View style={styles.card}>
    <View style={styles.row}>
      <View style={styles.store}>
        <StoreTitle info={{ comp_name: recharge.companyName, comp_id: recharge.company_id }} />
      </View>
      {[recharge.recharge_level_name, recharge.trans_type_desc]
        .filter(tag => !isEmpty(tag))
        .map(tag => (
          <Text key={tag} style={styles.tag}>
            {tag}
          </Text>
        ))}
    </View>
    <DottedLine />
    <View style={styles.row}>
      <Text style={styles.amount}>{`支付金额：¥${handleFloat(recharge.pay_amount)}`}</Text>
      <Text style={styles.time}>{recharge.time}</Text>
    </View>
  </View>
);

/** The recharges of merchants that count for the salesperson, who claims one by scanning its payment order. */
export default class RechargesPage extends PageBase {
  private readonly recharges = new PagedList<RechargeRecord>({
    from: 'last page',
    // The answer's field is spelled rechargList, and the service wants the page number as page
    // rather than pageNum.
    load: async ({ pageNum }) => (await getPayListByBdId({ page: pageNum })).rechargList,
  });

  override componentDidMount() {
    this.recharges.refresh();
  }

  /**
   * Scans in a loop within one submission, so submitOnce spans the whole series and not a single
   * code. Two codes with a yes between them make two requests and two reloads. Leaving the scanner
   * without a code ends the series silently, and a failed request ends it by rejecting, before the
   * reload and the message of success.
   */
  private readonly scan = submitOnce(async () => {
    do {
      const code = await scanBarcode();
      if (!code) return;
      await getPayInfoByRechargeId({ pay_order_no: code });
      // Not awaited, so the question appears without waiting for the list.
      this.recharges.reload();
      // When another page is in front, a dialog would open over that one; a toast tells the
      // success instead, and the series ends.
      if (!this.props.navigation.isFocused()) {
        nativeBridge.showToast('充值关联成功', 'success');
        return;
      }
    } while (await confirm('充值关联成功', { title: '', yes: '继续扫描', no: '关联成功' }));
  });

  override render() {
    return (
      <DarkPage title="充值提报">
        <Button type="primary" style={styles.scan} onPress={this.scan}>
          扫描条码
        </Button>
        <SalesList
          list={this.recharges}
          emptyText="还没有充值记录"
          ItemSeparatorComponent={null}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => <RechargeCard recharge={item} />}
        />
      </DarkPage>
    );
  }
}

/**
 * The store and the amount take the free width of their rows, which pushes the tags and the time
 * to the right edge.
 */
const styles = StyleSheet.create({
  scan: { alignSelf: 'center', width: 160, height: 40, marginTop: 24, marginBottom: 8 },
  list: { gap: 12, padding: 16 },
  card: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  store: { flex: 1 },
  tag: {
    paddingHorizontal: 4,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 2,
    borderColor: colors.blue,
    fontSize: 10,
    lineHeight: 16,
    color: colors.blue,
  },
  amount: { flex: 1, fontSize: 14, color: colors.ink },
  time: { fontSize: 12, color: colors.grey },
});
