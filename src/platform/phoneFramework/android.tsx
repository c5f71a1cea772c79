/** The screen framework on Android, with what it leaves to the phones' makers repaired. */
import type { Ref } from 'react';
import {
  Keyboard,
  Animated as PhoneAnimated,
  Text as PhoneText,
  TextInput as PhoneTextInput,
  StyleSheet,
  type TextInputProps,
  type TextProps,
} from 'react-native';
import { takingPresses } from '../takingPresses';

export * from 'react-native';
export { FlatList, ScrollView, SectionList, VirtualizedList } from './lists';
export { Pressable, TouchableHighlight, TouchableOpacity, TouchableWithoutFeedback } from './touchables';

/** Phones of some makers draw texts in a font of their own, which doesn't fit our lines. */
const font = { fontFamily: 'System' };
/** Of a font that has a name, Android knows no weight between normal and this one. */
const bold = { fontWeight: 'bold' } as const;

const PressedText = takingPresses(PhoneText);

export function Text({ style, ...props }: TextProps) {
  const flat = StyleSheet.flatten(style);
  const isBold = Number(flat?.fontWeight) >= 600;
  return <PressedText {...props} style={[font, flat, isBold && bold]} />;
}

export const Animated: typeof PhoneAnimated = Object.create(PhoneAnimated, {
  Text: { value: PhoneAnimated.createAnimatedComponent(Text) },
});

/** By themselves, fields have some twenty units of room around their text, and several lines stand in their middle. */
const field = { padding: 0 };
const lines = { padding: 0, textAlignVertical: 'top' } as const;

/** Within so much time another keyboard comes, such as that of a password. */
const EXCHANGE_MS = 300;

// The back key hides the keyboard and leaves the field its focus, as if somebody still typed there.
Keyboard.addListener('keyboardDidHide', () => {
  const { currentlyFocusedInput } = PhoneTextInput.State;
  const left = currentlyFocusedInput();
  setTimeout(() => {
    if (!Keyboard.isVisible() && left === currentlyFocusedInput()) Keyboard.dismiss();
  }, EXCHANGE_MS);
});

export const TextInput = Object.assign(
  ({ style, ...props }: TextInputProps & { ref?: Ref<PhoneTextInput> }) => (
    <PhoneTextInput {...props} style={[props.multiline ? lines : field, style]} />
  ),
  { State: PhoneTextInput.State },
);
