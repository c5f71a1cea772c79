/*
 * Draws one row for goods submitted for a merchant: picture, name, prices and a line of chips. It
 * keeps no state and takes no presses; all it shows comes from the record it is given.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FastImage } from '#/common-components/primitives';
import { imageURL, resizeImageUrl } from '#/platform/images';
import type { LockPriceRecord } from './records';

/** Goods that were reported for a merchant. */
export function ReportedGoods({ item }: { item: LockPriceRecord }) {
  // Only the two lists need a fallback, because they are walked through below; a missing text just
  // leaves its place empty. The fallback covers undefined but not null.
  const { ssu_name, sku_img, total_price_desc, original_price_desc, coupons = [], tags = [] } = item;
  // Each coupon gives at most the first of its patters, and the tags follow in full. Coupons with
  // [a, b] and [] and the tags [c] make [a, c]: flatMap drops a coupon without patters instead of
  // leaving a gap.
  const chips = [...coupons.flatMap(({ patters = [] }) => patters.slice(0, 1)), ...tags];
  return (
    <View style={styles.row}>
      <FastImage
        source={{ uri: sku_img && resizeImageUrl(imageURL(sku_img), 72, 72) }}
        resizeMode="cover"
        style={styles.image}
      />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text style={styles.name} numberOfLines={2}>
            {ssu_name}
          </Text>
          <Text style={styles.mark}>已提交</Text>
        </View>
        <Text style={styles.price}>{total_price_desc}</Text>
        <Text style={styles.mark}>{original_price_desc}</Text>
        <View style={styles.chips}>
          {chips.map(chip => (
            <Text key={chip} style={styles.chip}>
              {chip}
            </Text>
          ))}
        </View>
      </View>
    </View>
  );
}

/**
 * The texts take the width that the picture leaves, and the name may shrink, so a long one wraps
 * instead of pushing the mark beside it out of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#DDDDDD',
    backgroundColor: '#FFFFFF',
  },
  image: {
    width: 72,
    height: 72,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#EEEEEE',
  },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  name: { flexShrink: 1, fontSize: 14, fontWeight: 'bold', color: '#333333' },
  mark: { fontSize: 12, color: '#999999' },
  price: { fontSize: 14, color: '#FD615B' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  chip: {
    paddingHorizontal: 4,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#FD615B',
    borderRadius: 2,
    fontSize: 10,
    lineHeight: 16,
    color: '#FD615B',
  },
});
