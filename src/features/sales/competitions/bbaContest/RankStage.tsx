import { ImageBackground, StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { DEVICE_WIDTH } from '#/ui/common/layout/measures';
import { getImageUrl } from '#/ui/sales/StaticIcon';
import { GOLD } from './look';
import type { BBARankEntry, BBARanking } from './records';

/** What an entry is ranked by. */
export const rankedBy = ({ value, medal_nums }: BBARankEntry) =>
  isEmpty(value) ? `${medal_nums ?? 0} 勋章` : value;

const Place = ({ entry, isFirst }: { entry?: BBARankEntry; isFirst?: boolean }) => (
  <View style={[styles.place, isFirst && styles.first]}>
    <Text numberOfLines={1} style={styles.name}>
      {entry?.name}
    </Text>
    <Text numberOfLines={1} style={styles.text}>
      {entry && (entry.org_info || entry.uid)}
    </Text>
    <Text style={styles.text}>{entry && rankedBy(entry)}</Text>
  </View>
);

/** The first three. */
export function RankStage({ top3 }: Pick<BBARanking, 'top3'>) {
  if (!top3 || Object.keys(top3).length === 0) return null;
  return (
    <ImageBackground
      source={{ uri: getImageUrl('icon/bba_rank_stage1') }}
      resizeMode="stretch"
      style={styles.stage}
    >
      <Place entry={top3.second} />
      <Place isFirst entry={top3.first} />
      <Place entry={top3.third} />
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  stage: {
    height: (DEVICE_WIDTH * 168) / 375,
    flexDirection: 'row',
    alignItems: 'flex-end',
    marginTop: 16,
    paddingHorizontal: 24,
    paddingBottom: 16,
  },
  place: { flex: 1, alignItems: 'center', gap: 4, paddingHorizontal: 4 },
  first: { marginBottom: 6 },
  name: { fontSize: 14, color: GOLD },
  text: { fontSize: 10, color: GOLD },
});
