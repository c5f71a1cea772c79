import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isIphoneX } from '#/platform/screen';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  text: string;
  btnBgColor?: string;
  disabled?: boolean;
  onPress: () => void;
}

/** The button that a page ends with. A colour of its own says nothing about whether it can be pressed. */
export const BottomBtn = ({ text, btnBgColor = colors.blue, disabled, onPress }: Props) => (
  <View style={styles.bar}>
    <TouchableOpacity
      accessibilityRole="button"
      disabled={disabled}
      style={[styles.button, { backgroundColor: btnBgColor }, disabled && styles.disabled]}
      onPress={onPress}
    >
      <Text style={styles.text}>{text}</Text>
    </TouchableOpacity>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    paddingTop: 8,
    paddingHorizontal: 16,
    paddingBottom: isIphoneX ? 42 : 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.silver,
    backgroundColor: '#F8F8F8',
  },
  button: { height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 4 },
  disabled: { opacity: 0.5 },
  text: { fontSize: 16, color: colors.white },
});
