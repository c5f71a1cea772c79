/*
 * Draws a community as a list card with its figures and a footer for the way there and a call. The
 * tiles are exported on their own, with a choice of columns. Missing figures leave the tiles
 * empty.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { colors } from '#/ui/common/theme/colors';
import { Number as Figure } from '#/ui/sales/Number';
import { CardFooter, ListCard } from './ListCard';
import type { Community } from './records';

/**
 * Each tile takes 100 / columns percent of the width: 25% for the default 4, 50% for 2. The
 * description is the React key, so it should differ within one set. A missing value shows as '-',
 * whereas 0 stays 0.
 */
interface FigureTilesProps {
  figures?: Community['tag_content'];
  /** How many stand in a row. */
  columns?: number;
}

/** A community's figures. A press explains one. */
export const FigureTiles = ({ figures = [], columns = 4 }: FigureTilesProps) => (
  <View style={styles.tiles}>
    {figures.map(({ val, desc, detail }, place) => (
      <TouchableOpacity
        key={desc ?? place}
        accessibilityRole="button"
        style={[styles.tile, { width: `${100 / columns}%` }]}
        onPress={() => nativeBridge.showToast(detail ?? '')}
      >
        <Figure value={val ?? '-'} />
        <Text style={styles.note}>{desc}</Text>
      </TouchableOpacity>
    ))}
  </View>
);

/** A community with its figures. */
export const CommunityCard = ({ community, onPress }: { community: Community; onPress?: () => void }) => (
  <ListCard title={community.community_name} id={community.community_id} onPress={onPress}>
    <FigureTiles figures={community.tag_content} />
    <CardFooter
      time={community.create_time}
      place={{ ...community, address: community.community_name }}
      person={{ name: community.kp_name, phone: community.kp_phone }}
    />
  </ListCard>
);

/**
 * Only rows have a gap. A gap between columns would make four tiles of 25% wider than the row and
 * wrap the last one.
 */
const styles = StyleSheet.create({
  note: { fontSize: 12, color: colors.grey },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  tile: { alignItems: 'center', gap: 4 },
});
