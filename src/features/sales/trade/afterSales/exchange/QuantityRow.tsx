import { useEffect, useRef } from 'react';
import { Keyboard, StyleSheet, Text } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { Item } from '#/ui/sales/formRows/Item';

interface Props {
  title: string;
  placeholder?: string;
  unit?: string;
  value: string;
  onChange: (text: string) => void;
  onFocus: () => void;
  /** It isn't typed into any more: the quantity counts. An open keyboard may go on to another field. */
  onDone: () => void;
}

/** Asks for a quantity, from which more follows as soon as the keyboard has closed. */
export function QuantityRow({ title, placeholder, unit, value, onChange, onFocus, onDone }: Props) {
  const latest = useRef(onDone);
  latest.current = onDone;
  useEffect(() => {
    const listener = Keyboard.addListener('keyboardDidHide', () => latest.current());
    return () => listener.remove();
  }, []);
  return (
    <Item
      title={title}
      must
      editable
      keyboardType="numeric"
      selectTextOnFocus
      placeholder={placeholder}
      value={value}
      onChangeText={onChange}
      onFocus={onFocus}
      onBlur={onDone}
      after={<Text style={styles.unit}>{unit}</Text>}
    />
  );
}

const styles = StyleSheet.create({ unit: { marginLeft: 4, fontSize: 14, color: colors.ink } });
