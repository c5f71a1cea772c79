import { useContext } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { CurrentPage } from '#/platform/navigation';
import { bottomHeight } from '#/platform/screen';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  text: string;
  btnBgColor?: string;
  disabled?: boolean;
  onPress: () => void;
}

/** The button that a page ends with. A colour of its own says nothing about whether it can be pressed. */
export function BottomBtn({ text, btnBgColor = colors.blue, disabled, onPress }: Props) {
  const page = useContext(CurrentPage);
  // A page whose form was accepted can still be pressed until it slides away.
  const press = () => (page?.isFocused() ?? true) && onPress();
  return (
    <View style={styles.bar}>
      <TouchableOpacity
        accessibilityRole="button"
        disabled={disabled}
        style={[styles.button, { backgroundColor: btnBgColor }, disabled && styles.disabled]}
        onPress={press}
      >
        <Text style={styles.text}>{text}</Text>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    paddingTop: 8,
    paddingHorizontal: 16,
    paddingBottom: 8 + bottomHeight,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.silver,
    backgroundColor: '#F8F8F8',
  },
  button: { height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 4 },
  disabled: { opacity: 0.5 },
  text: { fontSize: 16, color: colors.white },
});
