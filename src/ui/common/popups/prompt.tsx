import type { ReactNode } from 'react';
import { TextInput, type TextInputProps, View } from '../primitives';
import { textOrElement } from '../primitives/textOrElement';
import { alert, confirmAction } from './ModalAlertView';
import { promptStyles as styles } from './modalStyles';

/**
 * An alert with text fields. Gives their texts once they are confirmed. `onConfirm` gets them before: a promise that it
 * gives keeps the card open meanwhile.
 */
export async function prompt(
  title: ReactNode,
  message: ReactNode,
  onConfirm: (texts: string[]) => unknown = () => {},
  fields: TextInputProps[] = [{}],
) {
  const texts = fields.map(({ defaultValue = '' }) => defaultValue);
  const placed = (index: number) => [
    styles.inputWrapper,
    index === 0 && styles.inputFirst,
    index === fields.length - 1 && styles.inputLast,
  ];
  const content = (
    <View style={{ alignSelf: 'stretch' }}>
      {textOrElement(message, styles.message)}
      <View style={styles.inputGroup}>
        {fields.map((field, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: fields have no names, and the list never changes
          <View key={index} style={placed(index)}>
            <TextInput
              autoFocus={index === 0}
              {...field}
              style={styles.input}
              onChangeText={text => {
                texts[index] = text;
              }}
            />
          </View>
        ))}
      </View>
    </View>
  );
  const pressed = await alert(title, content, [
    { text: '取消', style: 'cancel' },
    { ...confirmAction, onPress: () => onConfirm(texts) },
  ]);
  return pressed === confirmAction.text ? texts : undefined;
}
