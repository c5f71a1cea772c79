import { ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { CouponRecord } from '#/features/sales/blocks/coupons/records';
import { imgUrl } from '#/platform/images';
import { known } from '#/shell/common/text';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { cardStyles } from './styles';

interface Props {
  coupons?: readonly { coupon_info?: CouponRecord }[];
  desc?: string;
  onPress?: () => void;
}

const SHOWN = 3;

/** The first coupons of a merchant in a row, and how many there are. */
export function Coupons({ coupons = [], desc, onPress }: Props) {
  if (coupons.length === 0) return null;
  return (
    <TouchableOpacity style={[styles.row, cardStyles.line]} onPress={onPress}>
      <View style={styles.tickets}>
        {coupons.slice(0, SHOWN).map(({ coupon_info }, index) => (
          <ImageBackground
            // biome-ignore lint/suspicious/noArrayIndexKey: a coupon is its place
            key={index}
            source={{ uri: imgUrl('icon/icon_store_coupon') }}
            resizeMode="stretch"
            style={styles.ticket}
          >
            <Text style={styles.value} numberOfLines={1}>
              {known`满${coupon_info?.full_value}减${coupon_info?.sub_value}`}
            </Text>
          </ImageBackground>
        ))}
      </View>
      <View style={styles.right}>
        <Text style={styles.desc} numberOfLines={1}>
          {desc}
        </Text>
        <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_large" size={12} />
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 49 },
  tickets: { flex: 1, flexDirection: 'row', gap: 6, overflow: 'hidden' },
  ticket: { height: 20, paddingHorizontal: 6, justifyContent: 'center' },
  value: { fontSize: 10, color: colors.red },
  right: {
    width: 120,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingLeft: 8,
  },
  desc: { flexShrink: 1, fontSize: 12, color: colors.darkGrey },
});
