import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';

/** Heads a section of the page about goods. */
export const SectionTitle = ({ zh, en }: { zh: string; en: string }) => (
  <View style={styles.head}>
    <Text style={styles.zh}>{zh}</Text>
    <Text style={styles.en}>{en}</Text>
  </View>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'baseline', gap: 8, padding: 16 },
  zh: { fontSize: 18, fontWeight: 'bold', color: colors.ink },
  en: { fontSize: 12, color: colors.lightGrey },
});
