import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { isEmpty, same } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { money } from '#/platform/numbers';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { SalesList } from '#/shell/sales/SalesList';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { GoodsPicture, GoodsRow } from '../GoodsRow';
import { type ReplenishRecord, replenishRecordOperations } from '../operations';

const { fetchReplenishDetailList } = callsOf(replenishRecordOperations);

/** With the page of the service that it came on. */
type PlacedRecord = ReplenishRecord & { page: number };

const recordsOf = (companyId: Id, orderId?: Id) =>
  new PagedList<PlacedRecord>({
    idOf: ({ replenishOrderNo }) => replenishOrderNo,
    from: 'last page',
    load: async ({ last }) => {
      // Whole pages may be about other orders.
      for (let page = (last?.page ?? 0) + 1; ; page += 1) {
        const { data } = await fetchReplenishDetailList({ company_id: companyId, page });
        const rows = data?.rows ?? [];
        const shown = rows.filter(({ goodsOrderId }) => isEmpty(orderId) || same(goodsOrderId, orderId));
        if (shown.length > 0 || rows.length === 0) return shown.map(record => ({ ...record, page }));
      }
    },
  });

function Goods({ goods }: { goods: NonNullable<ReplenishRecord['oiList']> }) {
  const [only] = goods;
  if (goods.length === 1)
    return <GoodsRow image={only.item_pic} name={only.sku_name} units={only.ssu && [only.ssu]} />;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.pictures}>
      {goods.map(({ item_pic }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: goods have nothing that tells them apart
        <GoodsPicture key={index} image={item_pic} />
      ))}
    </ScrollView>
  );
}

interface Props {
  companyId: Id;
  /** Shows what was bought for this order only. */
  orderId?: Id;
}

/** What salespeople have bought for a merchant. */
export function ReplenishRecordList({ companyId, orderId }: Props) {
  const { goPage } = usePageMoves();
  const [records] = useState(() => recordsOf(companyId, orderId));
  useEffect(() => {
    records.refresh();
  }, [records]);
  const open = ({ goodsOrderId, replenishOrderNo }: ReplenishRecord) =>
    goPage('ViewReplenishRecordDetail', { companyId, orderId: goodsOrderId, replenishOrderNo });
  return (
    <SalesList
      list={records}
      emptyText="暂无补货信息"
      ItemSeparatorComponent={null}
      renderItem={({ item }) => (
        <View style={styles.card}>
          <View style={styles.line}>
            <Text style={styles.time}>{item.accept_time}</Text>
            <Text style={[styles.state, same(item.payStatus, 0) && styles.unpaid]}>
              {same(item.payStatus, 0) ? '未收款' : '已收款'}
            </Text>
          </View>
          {!isEmpty(item.oiList) && <Goods goods={item.oiList ?? []} />}
          <View style={styles.line}>
            <Text style={styles.time}>销售补货</Text>
            <Text style={styles.due}>
              应收款：
              <Text style={styles.unpaid}>{`￥${money(item.customerPayTotal ?? '')}`}</Text>
            </Text>
          </View>
          <Button type="outlined" style={styles.button} onPress={() => open(item)}>
            查看详情
          </Button>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    marginBottom: 12,
    padding: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.silver,
    backgroundColor: colors.white,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  time: { fontSize: 12, color: colors.grey },
  state: { fontSize: 14, fontWeight: 'bold', color: colors.darkGrey },
  due: { fontSize: 14, color: colors.ink },
  unpaid: { color: colors.vermilion },
  pictures: { gap: 12 },
  button: { alignSelf: 'flex-end', width: 88, height: 32 },
});
