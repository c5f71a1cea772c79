import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { StaticIcon } from '#/ui/sales/StaticIcon';

interface Props {
  star?: number;
  /** How many there can be. */
  full?: number;
  starSize?: number;
  space?: number;
  selectStar?: string;
  unSelectStar?: string;
  /** A text after the stars, for dark grounds. */
  desc?: string;
  style?: StyleProp<ViewStyle>;
}

/** A rating as a row of stars. */
export const Stars = ({
  star = 4,
  full = 5,
  starSize = 14,
  space = 6,
  selectStar = 'icon/star',
  unSelectStar = 'icon/star_empty',
  desc,
  style,
}: Props) => (
  <View style={[styles.row, style]}>
    {Array.from({ length: Math.max(star, full) }, (_, index) => (
      <StaticIcon
        // biome-ignore lint/suspicious/noArrayIndexKey: a star is its place
        key={index}
        icon={index < star ? selectStar : unSelectStar}
        size={starSize}
        style={{ marginRight: space }}
      />
    ))}
    {desc !== undefined && <Text style={styles.desc}>{desc}</Text>}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  desc: { fontSize: 14, color: 'rgba(255,255,255,0.6)' },
});
