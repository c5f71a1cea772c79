import { type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import {
  TextInput as PhoneTextInput,
  Platform,
  type TextInputChangeEvent,
  type TextInputProps,
} from 'react-native';
import { cursorIn } from '../cursor';
import { useFirstDigit } from '../firstDigit';

interface Props extends TextInputProps {
  ref?: Ref<PhoneTextInput>;
}

/** The phone's field, whose cursor stays where somebody types, and which takes a new number for the one that stands there. */
export function SteadyField({ ref, ...given }: Props) {
  const { onFocus, onChange, ...props } = useFirstDigit(given);
  const { value } = props;
  const field = useRef<PhoneTextInput>(null);
  useImperativeHandle(ref, () => field.current as PhoneTextInput, []);
  const [typed, setTyped] = useState<{ text: string; before: string }>();

  // When the page makes another text of the typed one, phones leave the cursor only about where it was.
  // biome-ignore lint/correctness/useExhaustiveDependencies: later changes of the text have nothing to do with the cursor
  useLayoutEffect(() => {
    if (!typed || value === undefined || value === typed.text) return;
    const place = cursorIn(value, typed.before);
    field.current?.setSelection(place, place);
  }, [typed]);

  return (
    <PhoneTextInput
      {...props}
      ref={field}
      onFocus={event => {
        // Shows what the first digit will replace. Android doesn't tell when the same one takes the place of a single digit.
        const isShown = given.selectTextOnFocus && value && (Platform.OS === 'ios' || value.length > 1);
        if (isShown) field.current?.setSelection(0, value.length);
        onFocus?.(event);
      }}
      onChange={(event: TextInputChangeEvent) => {
        // React Native's types don't know of the selection.
        const { text, selection } = event.nativeEvent as { text: string; selection?: { end: number } };
        if (selection) setTyped({ text, before: text.slice(0, selection.end) });
        onChange?.(event);
      }}
    />
  );
}
