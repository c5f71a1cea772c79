import { StyleSheet, Text, View } from 'react-native';
import { TouchableOpacity } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { BackImg } from '../shared/BackImg';
import type { LeagueEntry } from '../shared/records';

/** In two columns, dark and light tiles take turns in both directions. */
const isDark = (place: number) => [0, 3].includes(place % 4);

interface Props {
  entries?: LeagueEntry[];
  onPress: (entry: LeagueEntry, place: number) => void;
}

/** The ways from a league's home to its other pages. */
export const ConfigView = ({ entries = [], onPress }: Props) => (
  <View style={styles.tiles}>
    {entries.map((entry, place) => (
      <TouchableOpacity
        // biome-ignore lint/suspicious/noArrayIndexKey: a tile is its place
        key={place}
        accessibilityRole="button"
        activeOpacity={0.8}
        style={styles.tile}
        onPress={() => onPress(entry, place)}
      >
        <BackImg icon={isDark(place) ? DARK : LIGHT} />
        <StaticIcon icon={entry.img} size={30} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.title}>
            {entry.title}
          </Text>
          <Text numberOfLines={2} style={styles.note}>
            {entry.subtitle}
          </Text>
        </View>
      </TouchableOpacity>
    ))}
    {entries.length % 2 > 0 && (
      <View style={styles.tile}>
        <BackImg icon={isDark(entries.length) ? DARK : LIGHT} />
      </View>
    )}
  </View>
);

const DARK = 'icon/box_dark_back2';
const LIGHT = 'icon/box_light_back2';

const styles = StyleSheet.create({
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginTop: 12,
    marginHorizontal: 12,
    borderRadius: 8,
    overflow: 'hidden',
  },
  tile: { width: '50%', height: 68, flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: 24 },
  texts: { flex: 1, gap: 2, paddingRight: 8 },
  title: { fontSize: 14, color: colors.white },
  note: { fontSize: 12, color: '#FA7A05' },
});
