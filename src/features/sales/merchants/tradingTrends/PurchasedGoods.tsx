import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { LoadFailure } from '#/shell/common/LoadFailure';
import type { PagedList } from '#/shell/common/PagedList';
import { useRows } from '#/shell/common/useRows';
import { colors } from '#/ui/common/theme/colors';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import { GoodsStrip } from './GoodsStrip';
import type { BoughtGoods } from './operations';
import { PurchaseCalendar } from './PurchaseCalendar';

/** Bought this month for the first time. */
const NEW = 2;

interface Props {
  companyId: Id;
  list: PagedList<BoughtGoods, number | undefined>;
  group?: number;
}

/** The goods of a group, and when the merchant bought the chosen one. */
export function PurchasedGoods({ companyId, list, group }: Props) {
  const { rows: goods, status } = useRows(list);
  const [pressed, press] = useState<BoughtGoods>();
  const chosen = goods.find(({ sku_id }) => sku_id === pressed?.sku_id) ?? goods[0];
  return (
    <>
      <View style={styles.goods}>
        <Text style={styles.heading}>选择商品</Text>
        {goods.length > 0 && (
          <GoodsStrip
            goods={goods}
            chosen={chosen}
            areNew={group === NEW}
            onChoose={press}
            onEndReached={list.more}
          />
        )}
        {status === 'emptyLoadFail' && <LoadFailure height={100} onRetry={list.reload} />}
        {goods.length === 0 && ['normal', 'loadAll'].includes(status) && (
          <EmptyPlaceholder tip="暂无购买sku记录" centerY style={styles.empty} />
        )}
      </View>
      <PurchaseCalendar key={chosen?.sku_id} companyId={companyId} skuId={chosen?.sku_id} />
    </>
  );
}

const styles = StyleSheet.create({
  goods: { minHeight: 150, marginBottom: 12, paddingTop: 14, backgroundColor: colors.white },
  heading: { marginHorizontal: 16, fontSize: 14, fontWeight: 'bold', color: colors.ink },
  empty: { height: 80 },
});
