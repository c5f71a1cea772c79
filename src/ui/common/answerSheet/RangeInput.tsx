import { useRef } from 'react';
import type { StyleProp } from 'react-native';
import { validTextOnChange } from '../forms';
import { CStyleSheet, Text, TextInput, View } from '../primitives';
import type { TextStyle } from '../theme/resolve';

interface Props {
  label: string;
  /** Both ends with a comma between them, or the lower one alone. */
  value: string;
  placeholder: string;
  maxLength: number;
  onChange: (value: string) => void;
  /** Of each field. */
  style: StyleProp<TextStyle>;
}

export function RangeInput({ label, value, placeholder, maxLength, onChange, style }: Props) {
  const [lower, upper = ''] = value.split(',');
  /** Who enters the upper end alone means one amount: the lower end then takes each digit, too. */
  const isOneAmount = useRef(false);
  const field = (end: string, change: (amount: string) => void) => (
    <TextInput
      keyboardType="numeric"
      placeholder={placeholder}
      value={end}
      style={style}
      onChangeText={text => change(validTextOnChange({ text, inputType: 'amount', maxLength }))}
    />
  );
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      {field(lower, amount => {
        isOneAmount.current = false;
        onChange(upper ? `${amount},${upper}` : amount);
      })}
      <Text style={styles.label}>-</Text>
      {field(upper, amount => {
        isOneAmount.current ||= !lower;
        onChange(`${isOneAmount.current ? amount : lower},${amount}`);
      })}
    </View>
  );
}

const styles = CStyleSheet.create({
  row: { height: 32, flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { flexShrink: 1, fontSize: 14, color: '$text_color' },
});
