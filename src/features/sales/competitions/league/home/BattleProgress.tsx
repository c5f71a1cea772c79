import { StyleSheet, Text, View } from 'react-native';
import { DEVICE_WIDTH } from '#/ui/common/layout/measures';
import { FastImage } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { getImageUrl, StaticIcon } from '#/ui/sales/StaticIcon';

const WIDTH = DEVICE_WIDTH - 56;
/** Who has nothing yet still has a bar to see. */
const LEAST = 0.1;

type Ends = [left?: number | string, right?: number | string];

interface Props {
  /** Its left half covers the bar up to the share, its right half the rest. */
  icon: string;
  /** Of the side at the left: from 0 to 1. */
  share: number;
  /** Above the bar. */
  titles: Ends;
  /** Under it. */
  values?: Ends;
}

/** How far a side has come. */
export function BattleProgress({ icon, share, titles: [left, right], values }: Props) {
  const boundary = WIDTH * (Number(share.toFixed(2)) || LEAST);
  return (
    <View style={styles.battle}>
      <View style={styles.row}>
        <Text numberOfLines={1} style={styles.title}>
          {left}
        </Text>
        <Text numberOfLines={1} style={[styles.title, styles.right]}>
          {right}
        </Text>
      </View>
      <View>
        <View style={styles.bar}>
          <FastImage
            source={{ uri: getImageUrl(icon) }}
            resizeMode="stretch"
            style={[styles.fill, { left: boundary - WIDTH }]}
          />
        </View>
        <StaticIcon icon="icon/flash_icon" style={[styles.flash, { left: boundary - 25 }]} />
      </View>
      {values && (
        <View style={styles.row}>
          <Text style={styles.ours}>{values[0]}</Text>
          <Text style={styles.theirs}>{values[1]}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  battle: { width: WIDTH, alignSelf: 'center', gap: 6, marginTop: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  title: { flexShrink: 1, fontSize: 12, color: colors.white },
  right: { textAlign: 'right' },
  bar: { height: 19, borderRadius: 10, overflow: 'hidden' },
  fill: { position: 'absolute', width: 2 * WIDTH, height: 19 },
  flash: { position: 'absolute', top: -5, width: 49, height: 28 },
  ours: { fontSize: 12, color: '#FFEB59' },
  theirs: { fontSize: 12, color: '#70F5FE' },
});
