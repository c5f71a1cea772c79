/*
 * Draws two kinds of tile for the venue: a coupon with its worth and condition, and a pack of
 * coupons that can be pressed. Both lay their text over a stretched background picture and take
 * their width from the device, so that four coupons or two packs fit beside each other.
 */
import { ImageBackground, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { imgUrl } from '#/platform/images';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import type { MemberPack } from './records';

/** A coupon by what it is worth. */
export const CouponTile = ({ name, desc }: { name: string; desc: string }) => (
  <ImageBackground source={{ uri: imgUrl('icon/shenquan_back') }} resizeMode="stretch" style={styles.coupon}>
    <Text numberOfLines={1} style={styles.worth}>
      {name}
    </Text>
    <Text numberOfLines={1} style={styles.condition}>
      {desc}
    </Text>
  </ImageBackground>
);

/** Without a price, or without coupons, their places stay empty. */
const shown = (amount: unknown) => amount || '';

/**
 * The signs and brackets are fixed text, so a pack without a price still shows ￥ and one without a
 * count shows (). A price or count of 0 is blanked in the same way.
 */
export const PackTile = ({ pack, onPress }: { pack: MemberPack; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress}>
    <ImageBackground
      source={{ uri: imgUrl('icon/meeting_place_vip_card_back') }}
      resizeMode="stretch"
      style={styles.pack}
    >
      <Text numberOfLines={1} style={styles.packName}>
        {pack.name}
      </Text>
      <Text style={styles.price}>
        {`￥${shown(pack.sellPrice)}`}
        <Text style={styles.count}>{`  (${shown(pack.couponNum)})`}</Text>
      </Text>
      <Text style={styles.note}>{`(原价￥${shown(pack.originPrice)})`}</Text>
    </ImageBackground>
  </TouchableOpacity>
);

/**
 * On a width of 375 a coupon gets 74, since (375 - 76) / 4 = 74.75 is above the cap, and a pack
 * gets (375 - 58) / 2 = 158.5. On 320 a coupon shrinks to 61.
 */
const styles = StyleSheet.create({
  coupon: {
    // Four have room beside each other.
    width: Math.min(74, (deviceWidth - 76) / 4),
    alignItems: 'center',
    gap: 4,
    paddingVertical: 10,
    paddingHorizontal: 4,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: colors.red,
  },
  worth: { fontSize: 18, fontWeight: 'bold', color: colors.white },
  condition: { fontSize: 10, color: colors.white },
  pack: {
    width: (deviceWidth - 58) / 2,
    gap: 4,
    padding: 12,
  },
  packName: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  price: { fontSize: 16, fontWeight: 'bold', color: colors.red },
  count: { fontSize: 12, fontWeight: 'normal' },
  note: { fontSize: 12, color: colors.grey },
});
