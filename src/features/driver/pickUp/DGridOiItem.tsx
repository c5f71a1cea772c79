import { useRef } from 'react';
import type { TextInput as Input } from 'react-native';
import { useKeptPoint } from '#/platform/ui/useKeptPoint';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { CStyleSheet, Text, TextInput, TouchableOpacity, View } from '#/ui/common/primitives';
import { typeValue } from './quantity';
import type { OiFormItem } from './records';

interface DGridOiItemProps {
  data: OiFormItem;
  onChangeText: (item: OiFormItem) => void;
}

/** One field of a goods line, which the driver may type into when the service allows it. */
export function DGridOiItem({ data, onChangeText }: DGridOiItemProps) {
  const input = useRef<Input>(null);
  const isWhole = data.keyboardType === '2';
  const isNumber = data.keyboardType === '1' || isWhole;

  const change = (text: string) => {
    const { value, message } = typeValue(data, text);
    if (message) nativeBridge.showToast(message);
    onChangeText({ ...data, value, isTyped: true });
  };

  const whole = useKeptPoint(data.value, change);

  const name = <Text style={styles.name}>{data.name}</Text>;
  if (data.editable !== '1')
    return (
      <View style={styles.field}>
        {name}
        <Text style={styles.value}>{data.value}</Text>
      </View>
    );
  return (
    <TouchableOpacity
      activeOpacity={1}
      accessible={false}
      style={styles.field}
      onPress={() => input.current?.focus()}
    >
      {name}
      <TextInput
        ref={input}
        accessibilityLabel={data.name}
        style={styles.input}
        keyboardType={isNumber ? 'numeric' : 'default'}
        selectTextOnFocus={isNumber}
        {...(isWhole ? whole : { value: String(data.value ?? ''), onChangeText: change })}
      />
    </TouchableOpacity>
  );
}

const styles = CStyleSheet.create({
  // High enough for a thumb: a press anywhere on it goes to the input.
  field: { flexDirection: 'row', alignItems: 'center', minHeight: 36 },
  name: { flexShrink: 1, marginRight: 8, fontSize: 14, color: '$text_color_secondary' },
  value: { flexShrink: 1, fontSize: 16, color: '$text_color' },
  input: {
    flexShrink: 0,
    width: 60,
    height: 24,
    textAlign: 'center',
    fontSize: 14,
    color: '$text_color',
    borderWidth: CStyleSheet.hairlineWidth,
    borderColor: '$icon_color_sub',
    borderRadius: 2,
  },
});
