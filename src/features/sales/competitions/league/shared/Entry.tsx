/*
 * Draws a tile with an icon, a title and a description over an optional picture, which calls
 * onPress when touched. An empty tile can't be pressed and shows no content, but keeps its height,
 * so a grid of tiles doesn't shift.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { TouchableOpacity } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { BackImg } from './BackImg';

interface Props {
  icon?: string;
  iconSize?: number;
  /**
   * Title, icon and description are skipped when the tile is empty, so they may be left out there.
   * A background is drawn even then if one is given.
   */
  title?: string;
  desc?: string;
  descColor?: string;
  /** Only keeps its place. */
  empty?: boolean;
  /** The static image behind it. */
  background?: string;
  /**
   * Comes after the tile's own style and therefore wins over it, for instance to set a width or
   * another padding.
   */
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** A way to another page of a league. */
export const Entry = ({ iconSize = 26, descColor = colors.white, empty, background, ...entry }: Props) => (
  <TouchableOpacity
    accessibilityRole={empty ? undefined : 'button'}
    activeOpacity={0.8}
    disabled={empty}
    style={[styles.entry, entry.style]}
    onPress={entry.onPress}
  >
    {background && <BackImg icon={background} />}
    {!empty && (
      <>
        <StaticIcon icon={entry.icon} size={iconSize} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.title}>
            {entry.title}
          </Text>
          <Text numberOfLines={2} style={[styles.desc, { color: descColor }]}>
            {entry.desc}
          </Text>
        </View>
      </>
    )}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  entry: { height: 68, flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: 24 },
  texts: { flex: 1, gap: 2, paddingRight: 8 },
  title: { fontSize: 14, fontWeight: 'bold', color: colors.white },
  desc: { fontSize: 12 },
});
