import { nativeBridge } from '#/app/driver/nativeBridge';
import { CStyleSheet, Text, TextInput, View } from '#/common-components/primitives';
import { typeValue } from './quantity';
import type { OiFormItem } from './records';

export interface DGridOiItemProps {
  data: OiFormItem;
  onChangeText: (item: OiFormItem) => void;
}

/** One field of a goods line, which the driver may type into when the service allows it. */
export function DGridOiItem({ data, onChangeText }: DGridOiItemProps) {
  const isNumber = data.keyboardType === '1' || data.keyboardType === '2';

  const change = (text: string) => {
    const { value, message } = typeValue(data, text);
    if (message) nativeBridge.showToast(message);
    onChangeText({ ...data, value });
  };

  return (
    <View style={styles.field}>
      <Text style={styles.name}>{data.name}</Text>
      {data.editable === '1' ? (
        <TextInput
          accessibilityLabel={data.name}
          style={styles.input}
          keyboardType={isNumber ? 'numeric' : 'default'}
          value={String(data.value ?? '')}
          onChangeText={change}
        />
      ) : (
        <Text style={styles.value}>{data.value}</Text>
      )}
    </View>
  );
}

const styles = CStyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center', minHeight: 24 },
  name: { marginRight: 8, fontSize: 14, color: '$text_color_secondary' },
  value: { fontSize: 16, color: '$text_color' },
  input: {
    width: 60,
    height: 24,
    padding: 0,
    textAlign: 'center',
    fontSize: 14,
    color: '$text_color',
    borderWidth: CStyleSheet.hairlineWidth,
    borderColor: '$icon_color_sub',
    borderRadius: 2,
  },
});
