import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { colors } from '#/ui/common/theme/colors';

interface Props<Option extends { text: string }> {
  options?: readonly Option[];
  selectedIndex?: number;
  onPressOption?: (option: Option, index: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** Options below each other, of which one is chosen. */
export const TaskOptionList = <Option extends { text: string }>({
  options = [],
  selectedIndex,
  onPressOption,
  style,
}: Props<Option>) => (
  <View style={[styles.panel, style]}>
    {options.map((option, index) => (
      <TouchableOpacity
        key={option.text}
        accessibilityRole="button"
        style={styles.option}
        onPress={() => onPressOption?.(option, index)}
      >
        <Text style={[styles.text, index === selectedIndex && styles.selected]}>{option.text}</Text>
      </TouchableOpacity>
    ))}
  </View>
);

const styles = StyleSheet.create({
  panel: { paddingVertical: 12, paddingHorizontal: 24, backgroundColor: colors.white },
  option: { height: 36, justifyContent: 'center' },
  text: { fontSize: 12, color: colors.ink },
  selected: { color: colors.blue },
});
