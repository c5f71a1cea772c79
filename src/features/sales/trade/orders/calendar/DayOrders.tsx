import { StyleSheet, Text, View } from 'react-native';
import { imageURL, resizeImageUrl } from '#/platform/images';
import { money } from '#/platform/numbers';
import { Good } from '#/ui/common/cards/Good/Good';
import { colors } from '#/ui/common/theme/colors';
import { NoDataText } from '#/ui/sales/placeholders/NoDataText';
import type { DayGoods, DayGoodsRow } from './records';

const PICTURE_SIZE = 80;

const tag = { name: '订', style: { bg_color: '$crm_tag_deep_color2', font_color: colors.white } };

function goodsOf({ commodity = {}, unit_ssu_price, num = 0 }: DayGoodsRow) {
  const { name, format = '', pic } = commodity;
  const price = Number(unit_ssu_price) || 0;
  return {
    image: pic && resizeImageUrl(imageURL(pic), PICTURE_SIZE, PICTURE_SIZE),
    title: name,
    desc: `¥${money(price)}/${format}`,
    price: [{ label: `${num}${format}/¥${money(Number(num) * price || 0)}`, tags: [tag] }],
  };
}

/** What a merchant ordered on the chosen day; nothing without one. */
export function DayOrders({ rows = [], orders_money = '-', oi_num = '-' }: DayGoods) {
  const isEmpty = rows.length === 0;
  return (
    <>
      <View style={styles.sum}>
        <Text style={styles.title}>单日下单</Text>
        <Text style={styles.count}>{`共${isEmpty ? 0 : oi_num}件商品:   `}</Text>
        <Text style={styles.currency}>
          ¥<Text style={styles.amount}>{isEmpty ? '00.00' : orders_money}</Text>
        </Text>
      </View>
      {isEmpty && <NoDataText text="当前日期暂无商品信息" />}
      {rows.map((row, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same goods may have been ordered twice
        <Good key={index} data={goodsOf(row)} style={styles.goods} />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  sum: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 49,
    marginTop: 12,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
  },
  title: { flex: 1, fontSize: 14, fontWeight: 'bold', color: colors.ink },
  count: { fontSize: 12, color: colors.darkGrey },
  currency: { fontSize: 12, color: colors.vermilion },
  amount: { fontSize: 18, fontWeight: 'bold' },
  goods: { marginTop: 12, marginHorizontal: 12, borderRadius: 8 },
});
