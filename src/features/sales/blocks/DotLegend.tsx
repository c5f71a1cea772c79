import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  /** Colours with what they stand for. */
  marks: readonly (readonly [color: string, text: string])[];
}

/** What coloured dots stand for. */
export const DotLegend = ({ marks }: Props) => (
  <View style={styles.legend}>
    {marks.map(([color, text]) => (
      <View key={text} style={styles.mark}>
        <View style={[styles.dot, { backgroundColor: color }]} />
        <Text style={styles.text}>{text}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', justifyContent: 'center', gap: 24, marginBottom: 8 },
  mark: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  text: { fontSize: 12, color: colors.darkGrey },
});
