/** The screen framework on Android, with what it leaves to the phones' makers repaired. */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  Keyboard,
  Animated as PhoneAnimated,
  Text as PhoneText,
  TextInput as PhoneTextInput,
  StyleSheet,
  type TextInputProps,
  type TextProps,
  View,
} from 'react-native';
import { takingPresses } from '../takingPresses';
import { SteadyField } from './SteadyField';

export * from 'react-native';
export { FlatList, ScrollView, SectionList, VirtualizedList } from './lists';
export { Pressable, TouchableHighlight, TouchableOpacity, TouchableWithoutFeedback } from './touchables';

/** Phones of some makers draw texts in a font of their own, which doesn't fit our lines. */
const font = { fontFamily: 'System' };
/** Of a font that has a name, Android knows no weight between normal and this one. */
const bold = { fontWeight: 'bold' } as const;

/** "transparent" is no colour for Android: it would print the letters in black. */
const unseen = { color: '#FFFFFF00' };

const PressedText = takingPresses(PhoneText);

export function Text({ style, ...props }: TextProps) {
  const flat = StyleSheet.flatten(style);
  const isBold = Number(flat?.fontWeight) >= 600;
  const isUnseen = flat?.color === 'transparent';
  return <PressedText {...props} style={[font, flat, isBold && bold, isUnseen && unseen]} />;
}

export const Animated: typeof PhoneAnimated = Object.create(PhoneAnimated, {
  Text: { value: PhoneAnimated.createAnimatedComponent(Text) },
});

/** By themselves, fields have some twenty units of room around their text, and several lines stand in their middle. */
const field = { padding: 0 };
const lines = { padding: 0, textAlignVertical: 'top' } as const;

/** Within so much time another keyboard comes, such as that of a password. */
const EXCHANGE_MS = 300;
/** The same for a field that has only just got the cursor, on a cheap phone. */
const FIRST_KEYBOARD_MS = 1500;
let cursorSince = Number.NEGATIVE_INFINITY;
let ending: ReturnType<typeof setTimeout> | undefined;

// The back key hides the keyboard and leaves the field its focus, as if somebody still typed there.
Keyboard.addListener('keyboardDidHide', () => {
  const isNew = performance.now() - cursorSince < FIRST_KEYBOARD_MS;
  clearTimeout(ending);
  ending = setTimeout(
    () => {
      if (!Keyboard.isVisible()) Keyboard.dismiss();
    },
    isNew ? FIRST_KEYBOARD_MS : EXCHANGE_MS,
  );
});

type FieldProps = TextInputProps & { ref?: Ref<PhoneTextInput> };

function Field({ style, onFocus, ...props }: FieldProps) {
  return (
    <SteadyField
      // Larger letters would be cut off.
      allowFontScaling={false}
      {...props}
      style={[props.multiline ? lines : field, style]}
      onFocus={event => {
        clearTimeout(ending);
        cursorSince = performance.now();
        onFocus?.(event);
      }}
    />
  );
}

/** What places a field among its neighbours; the rest of its style is about its text. */
const isPlacing = (name: string) =>
  /^(margin|flex|alignSelf|position|top|right|bottom|left|start|end|zIndex|width|height|min|max)/.test(name);
const filling = { flexGrow: 1, flexShrink: 1 };

/**
 * A line that doesn't begin at the left keeps a finger to itself that wants to scroll the list around it. So a view takes
 * the touches until the field has the cursor.
 */
function ShieldedField({ style, onFocus, onBlur, ref, ...props }: FieldProps) {
  const input = useRef<PhoneTextInput>(null);
  useImperativeHandle(ref, () => input.current as PhoneTextInput);
  const [hasCursor, setCursor] = useState(false);
  const styles = Object.entries(StyleSheet.flatten(style) ?? {});
  return (
    <View
      pointerEvents={hasCursor ? 'auto' : 'box-only'}
      style={Object.fromEntries(styles.filter(([name]) => isPlacing(name)))}
      onStartShouldSetResponder={() => !hasCursor}
      onResponderRelease={() => input.current?.focus()}
    >
      <Field
        {...props}
        ref={input}
        style={[Object.fromEntries(styles.filter(([name]) => !isPlacing(name))), filling]}
        onFocus={event => {
          setCursor(true);
          onFocus?.(event);
        }}
        onBlur={event => {
          setCursor(false);
          onBlur?.(event);
        }}
      />
    </View>
  );
}

export function TextInput(props: FieldProps) {
  const { textAlign = props.textAlign ?? 'left' } = StyleSheet.flatten(props.style) ?? {};
  const isShielded = textAlign !== 'left' && !props.multiline && props.editable !== false;
  return isShielded ? <ShieldedField {...props} /> : <Field {...props} />;
}
TextInput.State = PhoneTextInput.State;
