import { StyleSheet, Text } from 'react-native';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  height?: number;
  /** For a coloured ground. */
  light?: boolean;
  onRetry: () => void;
}

/** Stands where an answer is missing, and asks again when it is pressed. */
export const LoadFailure = ({ height = 200, light, onRetry }: Props) => (
  <Text
    accessibilityRole="button"
    style={[styles.failure, light && styles.light, { lineHeight: height }]}
    onPress={onRetry}
  >
    加载失败，点击重试
  </Text>
);

const styles = StyleSheet.create({
  failure: { fontSize: 14, textAlign: 'center', color: colors.grey },
  light: { color: colors.white },
});
