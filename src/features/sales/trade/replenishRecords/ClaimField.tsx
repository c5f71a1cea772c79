import { StyleSheet, Text, TextInput, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  label: string;
  /** Stand before and behind the field. */
  sign?: string;
  unit?: string;
  value: string;
  /** Without it nothing can be typed. */
  onChange?: (text: string) => void;
}

/** A figure that the salesperson types for some goods. */
export const ClaimField = ({ label, sign, unit, value, onChange }: Props) => (
  <View style={styles.row}>
    <Text style={styles.text}>{label}</Text>
    {sign && <Text style={[styles.text, styles.box]}>{sign}</Text>}
    <TextInput
      accessibilityLabel={label}
      editable={Boolean(onChange)}
      keyboardType="numeric"
      selectTextOnFocus
      style={[styles.input, !onChange && styles.disabled]}
      value={onChange ? value : ''}
      onChangeText={onChange}
    />
    {unit && <Text style={[styles.text, styles.box]}>{unit}</Text>}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: 12, color: colors.darkGrey },
  box: { paddingHorizontal: 6, lineHeight: 36, backgroundColor: colors.ground },
  input: {
    width: 72,
    height: 36,
    paddingVertical: 0,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: colors.silver,
    borderRadius: 4,
    fontSize: 14,
    textAlign: 'center',
    color: colors.ink,
  },
  disabled: { backgroundColor: colors.ground },
});
