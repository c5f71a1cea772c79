import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { bottomHeight } from '#/platform/screen';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { GOLD } from './look';
import { rankedBy } from './RankStage';
import type { BBARankEntry } from './records';

interface Props {
  entry?: BBARankEntry;
  /** Leads to the figures behind it. */
  onPress?: () => void;
}

/** The user's own place, which always shows. */
export function MyRank({ entry, onPress }: Props) {
  if (!entry || Object.keys(entry).length === 0) return null;
  const { rank, name, desc, car } = entry;
  return (
    <TouchableOpacity
      accessibilityRole={onPress && 'button'}
      activeOpacity={0.8}
      disabled={!onPress}
      style={styles.row}
      onPress={onPress}
    >
      <Text style={[styles.text, styles.rank]}>{rank}</Text>
      <Text numberOfLines={1} style={[styles.text, styles.name]}>
        {name}
      </Text>
      <View style={styles.figures}>
        <Text style={styles.text}>{rankedBy(entry)}</Text>
        {!isEmpty(desc) && <Text style={styles.small}>{desc}</Text>}
        {!isEmpty(car) && <Text style={styles.small}>{`${car} CAR值`}</Text>}
      </View>
      {onPress && <StaticIcon icon="icon/bba_right_arrow" />}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingTop: 8,
    paddingHorizontal: 24,
    paddingBottom: 8 + bottomHeight,
    backgroundColor: '#2B2214',
  },
  text: { fontSize: 14, color: GOLD },
  rank: { width: 56 },
  name: { flex: 1 },
  figures: { alignItems: 'flex-end', gap: 2 },
  small: { fontSize: 10, color: GOLD },
});
