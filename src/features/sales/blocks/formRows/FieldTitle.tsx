import { StyleSheet, Text } from 'react-native';
import { colors } from '#/ui/common/theme/colors';

/** The title of something to be answered, with an asterisk where an answer is required. */
export const FieldTitle = ({ text, must }: { text?: string; must?: boolean }) => (
  <Text style={styles.title}>
    {text}
    {must && <Text style={styles.must}>*</Text>}
  </Text>
);

const styles = StyleSheet.create({
  title: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  must: { color: '#FA7070' },
});
