import {
  ImageBackground,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { imgUrl } from '#/platform/images';
import { known } from '#/shell/common/text';
import { FittingText } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';

const ticket = { uri: imgUrl('icon/bg_coupon_s@2x', false) };

interface Coupon {
  /** In yuan. */
  worth?: number | string;
  name?: string;
  /** What it can be used for, and when. */
  condition: string;
  period: string;
}

interface Props {
  coupons: readonly Coupon[];
  /** Gets the place of a coupon that is pressed. Without it they are only shown. */
  onChoose?: (place: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** Coupons as small tickets, side by side. */
export const CouponStrip = ({ coupons, onChoose, style }: Props) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={[styles.strip, style]}>
    {coupons.map((coupon, place) => (
      <TouchableOpacity
        // biome-ignore lint/suspicious/noArrayIndexKey: coupons have nothing that tells them apart
        key={place}
        disabled={!onChoose}
        accessibilityRole={onChoose && 'button'}
        onPress={() => onChoose?.(place)}
      >
        <ImageBackground source={ticket} resizeMode="stretch" style={styles.coupon}>
          <View style={styles.worth}>
            <FittingText style={styles.amount}>{known`¥${coupon.worth}`}</FittingText>
            <Text style={styles.note}>(不含押金)</Text>
          </View>
          <View style={styles.texts}>
            <Text numberOfLines={2} style={styles.name}>
              {coupon.name}
            </Text>
            <Text numberOfLines={1} style={styles.note}>
              {coupon.condition}
            </Text>
            <Text numberOfLines={1} style={styles.period}>
              {coupon.period}
            </Text>
          </View>
        </ImageBackground>
      </TouchableOpacity>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  strip: { gap: 8 },
  coupon: { flexDirection: 'row', width: 236, minHeight: 76, alignItems: 'center', padding: 8 },
  worth: { width: 76, alignItems: 'center' },
  amount: { fontSize: 20, fontWeight: 'bold', color: '#FA7070' },
  texts: { flex: 1, gap: 4, alignItems: 'flex-start', paddingLeft: 8 },
  name: { fontSize: 12, fontWeight: 'bold', color: colors.ink },
  note: { fontSize: 10, color: colors.grey },
  period: {
    maxWidth: '100%',
    paddingHorizontal: 6,
    borderRadius: 7,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 14,
    color: '#FA7070',
    backgroundColor: '#FFF0F0',
  },
});
