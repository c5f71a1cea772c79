/*
 * Draws one place as a pressable row with its name above its address. Both lists of the place
 * picker use it, the nearby one with a dot and the search results without.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import type { PoiItem } from './nearbyPlaces';

interface Props {
  place: PoiItem;
  /** Colour of the dot before the name; none without it. */
  dot?: string;
  /**
   * Receives the whole place, so the picker can pass its `handBack` directly.
   */
  onPress: (place: PoiItem) => void;
}

export const PlaceRow = ({ place, dot, onPress }: Props) => (
  <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={() => onPress(place)}>
    {dot && <Text style={[styles.dot, { color: dot }]}>●</Text>}
    <View style={styles.texts}>
      <Text style={styles.name}>{place.name}</Text>
      <Text style={styles.address}>{place.address}</Text>
    </View>
  </TouchableOpacity>
);

/**
 * The dot has a fixed width, so names line up whatever its colour, and it shares the name's line
 * height to stay level with it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingVertical: 12,
    marginHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  dot: { width: 20, lineHeight: 22, fontSize: 10 },
  texts: { flex: 1 },
  name: { lineHeight: 22, fontSize: 16, color: colors.ink },
  address: { marginTop: 4, lineHeight: 18, fontSize: 13, color: colors.grey },
});
