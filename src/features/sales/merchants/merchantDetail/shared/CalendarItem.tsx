import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  text?: string;
  /** Their colours. */
  dots?: readonly string[];
  /** "empty": a day of another month, "gray": one to come, "blue": one of the chosen period. */
  type?: 'empty' | 'normal' | 'gray' | 'blue';
  /** Of the text. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** A day of a month, with what happened on it as dots. */
export function CalendarItem({ text, dots = [], type = 'normal', color = colors.ink, style }: Props) {
  if (type === 'empty') return <View style={styles.cell} />;
  const hasDots = dots.length > 0;
  return (
    <View style={[styles.cell, type === 'blue' && styles.blue, style]}>
      {Boolean(text) && (
        <Text style={[styles.text, { color }, type === 'gray' && styles.gray, hasDots && styles.aboveDots]}>
          {text}
        </Text>
      )}
      {hasDots && (
        <View style={styles.dots}>
          {dots.map(color => (
            <View key={color} style={[styles.dot, { backgroundColor: color }]} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { aspectRatio: 1, alignItems: 'center', justifyContent: 'center' },
  blue: { backgroundColor: '#3072F626' },
  text: { fontSize: 15, fontWeight: '500' },
  gray: { color: colors.grey },
  aboveDots: { marginTop: 12, marginBottom: 4 },
  dots: { flexDirection: 'row', justifyContent: 'center' },
  dot: { width: 8, height: 8, marginHorizontal: 3, borderRadius: 4 },
});
