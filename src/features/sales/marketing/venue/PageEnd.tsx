import { StyleSheet, Text } from 'react-native';
import { colors } from '#/ui/common/theme/colors';

/** The end of the venue's pages. */
export const PageEnd = ({ light }: { light?: boolean }) => (
  <Text style={[styles.end, light && styles.light]}>您已经翻到底了哦~</Text>
);

const styles = StyleSheet.create({
  end: { paddingVertical: 24, fontSize: 12, textAlign: 'center', color: colors.grey },
  light: { color: colors.white },
});
