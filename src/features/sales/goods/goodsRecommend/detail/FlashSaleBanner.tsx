import { StyleSheet, Text, View } from 'react-native';
import type { FlashSale } from '#/features/sales/blocks/goods/records';
import { isEmpty } from '#/platform/functions';
import { imgUrl } from '#/platform/images';
import { Countdown } from '#/ui/common/Countdown';
import { FastImage } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';

/** Tells of a low price that is about to begin. */
export const FlashSaleBanner = ({ sale }: { sale: FlashSale }) => (
  <View style={styles.banner}>
    <FastImage
      source={{ uri: imgUrl('icon/sku_kill_bg') }}
      resizeMode="stretch"
      style={StyleSheet.absoluteFill}
    />
    <StaticIcon icon="icon/sku_kill" size={28} />
    {!isEmpty(sale.canBuyNum) && <Text style={styles.limit}>秒杀价限购{sale.canBuyNum}件</Text>}
    <View style={styles.time}>
      {!isEmpty(sale.saleBeginTime) && <Text style={styles.begin}>距{sale.saleBeginTime}开始还剩</Text>}
      <Countdown time={sale.secondsKillStartTime} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 52, paddingHorizontal: 16 },
  limit: {
    paddingHorizontal: 6,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 18,
    color: colors.red,
    backgroundColor: colors.white,
  },
  time: { flex: 1, alignItems: 'flex-end', gap: 4 },
  begin: { fontSize: 12, color: colors.white },
});
