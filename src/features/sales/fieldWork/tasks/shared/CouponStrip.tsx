/*
 * Draws each coupon as a ticket in a row that scrolls sideways, with its worth on the left and its
 * name, threshold and last day on the right. Tickets hold no state, so their place in the list is
 * enough as a key. An empty list gives an empty row.
 */
import { ImageBackground, ScrollView, StyleSheet, Text, View } from 'react-native';
import { imgUrl } from '#/platform/images';
import { known } from '#/shell/common/text';
import { colors } from '#/ui/common/theme/colors';
import type { TaskCoupon } from './records';

/**
 * Built once for the module, so all tickets share one source object.
 */
const ticket = { uri: imgUrl('icon/bg_coupon_s@2x', false) };

/** The coupons of a task, side by side. */
export const CouponStrip = ({ list }: { list: TaskCoupon[] }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
    {list.map(({ name, sub_value, full_value, end_date_day }, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: coupons have nothing that tells them apart
      <ImageBackground key={index} source={ticket} resizeMode="stretch" style={styles.coupon}>
        <View style={styles.worth}>
          <Text style={styles.amount}>{known`¥${sub_value}`}</Text>
          <Text style={styles.note}>(不含押金)</Text>
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.name}>
            {name}
          </Text>
          <Text numberOfLines={1} style={styles.note}>{known`满${full_value}可用`}</Text>
          <Text numberOfLines={1} style={styles.end}>{known`${end_date_day}过期`}</Text>
        </View>
      </ImageBackground>
    ))}
  </ScrollView>
);

/**
 * Of a ticket's 220, padding takes 16 and the worth 76, which leaves 128 for the texts. The height
 * is only a minimum: a name of two lines may stretch the ticket and its picture. The radius of
 * `end` is half its line height, which makes round ends, and `overflow` clips the background to
 * them.
 */
const styles = StyleSheet.create({
  strip: { gap: 8 },
  coupon: { flexDirection: 'row', width: 220, minHeight: 76, alignItems: 'center', padding: 8 },
  worth: { width: 76, alignItems: 'center' },
  amount: { fontSize: 20, fontWeight: 'bold', color: '#FA7070' },
  texts: { flex: 1, gap: 4, alignItems: 'flex-start', paddingLeft: 8 },
  name: { fontSize: 12, fontWeight: 'bold', color: colors.ink },
  note: { fontSize: 10, color: colors.grey },
  end: {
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
