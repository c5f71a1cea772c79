import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import { imgUrl } from '#/platform/images';
import { FastImage } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { GrabShare } from '../records';

const PADDING = 24;
const YUAN_WIDTH = 24;
const GAP = 4;
/** Of a digit, unless the amount is too long for that. */
const BOX_WIDTH = 54;

/** What a salesperson shows of a reached target. */
export function Poster({ result }: { result: GrabShare }) {
  const { start_at = 0, rank, target_name, current_value, share_img, worth_thumb_img } = result;
  const amount = String(Math.round(Number(current_value) || 0));
  const width = Math.min(BOX_WIDTH, (deviceWidth - 2 * PADDING - YUAN_WIDTH) / amount.length - GAP);
  const scale = width / BOX_WIDTH;
  return (
    <FastImage source={{ uri: imgUrl('icon/task_share_bg') }} resizeMode="stretch" style={styles.poster}>
      <StaticIcon icon="icon/task_share_logo" style={styles.logo} />
      <StaticIcon icon={share_img} style={styles.picture} />
      <View style={styles.line}>
        <Text style={styles.text}>{dayjs.unix(start_at).format('YYYY年MM月DD日')}，您是全国第</Text>
        <Text style={styles.rank}>{rank}</Text>
        <Text style={styles.text}>个完成</Text>
      </View>
      <Text style={[styles.line, styles.text]}>{target_name}任务，GMV达到</Text>
      <View style={styles.amount}>
        <Text style={styles.yuan}>¥</Text>
        {[...amount].map((digit, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a digit is its place
          <View key={place} style={[styles.box, { width, height: 88 * scale }]}>
            <Text style={[styles.digit, { fontSize: 64 * scale }]}>{digit}</Text>
          </View>
        ))}
      </View>
      <StaticIcon icon={worth_thumb_img} size={68} style={styles.avatar} />
      <Text style={styles.name}>{result.user_name}</Text>
      <Text style={styles.organisation}>{result.org_name}</Text>
    </FastImage>
  );
}

const boxColor = '#FFF3DC';
const digitColor = '#E02020';

const styles = StyleSheet.create({
  poster: {
    width: deviceWidth,
    height: (deviceWidth * 1400) / 750,
    alignItems: 'center',
    padding: PADDING,
  },
  logo: { width: deviceWidth - 220, height: (deviceWidth * 63) / 465 },
  picture: { width: deviceWidth - 48, height: (deviceWidth * 382) / 654 },
  line: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    marginTop: 12,
  },
  text: { fontSize: 14, color: colors.white },
  rank: {
    marginHorizontal: 4,
    paddingHorizontal: 6,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 22,
    fontWeight: 'bold',
    color: digitColor,
    backgroundColor: boxColor,
  },
  amount: {
    alignSelf: 'flex-end',
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: GAP,
    marginVertical: 12,
  },
  yuan: { width: YUAN_WIDTH, fontSize: 36, fontWeight: 'bold', color: colors.white },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: boxColor,
  },
  digit: { fontWeight: 'bold', color: digitColor },
  avatar: { borderRadius: 34 },
  name: { marginTop: 6, fontSize: 16, fontWeight: 'bold', color: colors.white },
  organisation: { marginTop: 2, fontSize: 12, color: colors.lightGrey },
});
