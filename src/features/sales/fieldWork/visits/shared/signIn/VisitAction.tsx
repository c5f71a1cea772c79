import { type StyleProp, StyleSheet, Text, TouchableOpacity, type ViewStyle } from 'react-native';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  text: string;
  color?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** The button at the bottom of a merchant's page that a visit begins, goes on or ends with. */
export const VisitAction = ({ text, color = colors.blue, disabled, style, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    disabled={disabled}
    style={[styles.button, { backgroundColor: color }, style]}
    onPress={onPress}
  >
    <Text style={styles.text}>{text}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: {
    width: 109,
    height: 40,
    marginHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
  },
  text: { fontSize: 16, fontWeight: '500', color: colors.white },
});
