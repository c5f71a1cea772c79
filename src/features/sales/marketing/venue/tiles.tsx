import { ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { imgUrl } from '#/platform/images';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import type { MemberPack, TaskStage } from './records';
import { progressOf } from './records';

/** The end of the venue's pages. */
export const PageEnd = ({ light }: { light?: boolean }) => (
  <Text style={[styles.end, light && styles.light]}>您已经翻到底了哦~</Text>
);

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
const known = (amount: unknown) => amount || '';

export const PackTile = ({ pack, onPress }: { pack: MemberPack; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" style={styles.pack} onPress={onPress}>
    <Text numberOfLines={1} style={styles.packName}>
      {pack.name}
    </Text>
    <Text style={styles.price}>
      {`￥${known(pack.sellPrice)}`}
      <Text style={styles.count}>{`  (${known(pack.couponNum)})`}</Text>
    </Text>
    <Text style={styles.note}>{`(原价￥${known(pack.originPrice)})`}</Text>
  </TouchableOpacity>
);

/** How far a stage has come, as a bar and in words. */
export const StageProgress = ({ stage }: { stage: TaskStage }) => (
  <View style={styles.progress}>
    <View style={styles.track}>
      <View style={[styles.fill, { width: `${progressOf(stage)}%` }]} />
    </View>
    <Text style={styles.note}>{stage.progressDesc}</Text>
  </View>
);

/** The lower third of a badge's colour, which it stands on. */
const BADGE_GROUND = `${colors.red}26`;

const styles = StyleSheet.create({
  end: { paddingVertical: 24, fontSize: 12, textAlign: 'center', color: colors.grey },
  light: { color: colors.white },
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
    width: (deviceWidth - 62) / 2,
    gap: 4,
    padding: 12,
    borderRadius: 4,
    backgroundColor: '#FFF5F4',
  },
  packName: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  price: { fontSize: 16, fontWeight: 'bold', color: colors.red },
  count: { fontSize: 12, fontWeight: 'normal' },
  note: { fontSize: 12, color: colors.grey },
  progress: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  track: { flex: 1, height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: BADGE_GROUND },
  fill: { height: 6, borderRadius: 3, backgroundColor: colors.red },
});
