import { StyleSheet, View } from 'react-native';
import { Entry } from '../shared/Entry';
import type { LeagueEntry } from '../shared/records';

/** In two columns, dark and light tiles take turns in both directions. From the 13th on, all are light. */
const darkPlaces = [0, 3, 4, 7, 8, 11];
const groundOf = (place: number) =>
  darkPlaces.includes(place) ? 'icon/box_dark_back2' : 'icon/box_light_back2';

interface Props {
  entries?: LeagueEntry[];
  onPress: (entry: LeagueEntry, place: number) => void;
}

/** The ways from a league's home to its other pages. */
export const ConfigView = ({ entries = [], onPress }: Props) => (
  <View style={styles.tiles}>
    {entries.map((entry, place) => (
      <Entry
        // biome-ignore lint/suspicious/noArrayIndexKey: a tile is its place
        key={place}
        icon={entry.img}
        iconSize={30}
        title={entry.title}
        desc={entry.subtitle}
        descColor="#FA7A05"
        background={groundOf(place)}
        style={styles.tile}
        onPress={() => onPress(entry, place)}
      />
    ))}
    {entries.length % 2 > 0 && <Entry empty background={groundOf(entries.length)} style={styles.tile} />}
  </View>
);

const styles = StyleSheet.create({
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginTop: 12,
    marginHorizontal: 12,
    borderRadius: 8,
    overflow: 'hidden',
  },
  tile: { width: '50%' },
});
