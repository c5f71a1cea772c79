import { type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { TextInput as PhoneTextInput, type TextInputChangeEvent, type TextInputProps } from 'react-native';
import { cursorIn } from '../cursor';

interface Props extends TextInputProps {
  ref?: Ref<PhoneTextInput>;
}

/** When the page makes another text of the typed one, phones leave the cursor only about where it was. */
export function TextInput({ ref, onChange, ...props }: Props) {
  const { value } = props;
  const field = useRef<PhoneTextInput>(null);
  useImperativeHandle(ref, () => field.current as PhoneTextInput, []);
  const [typed, setTyped] = useState<{ text: string; before: string }>();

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
      onChange={(event: TextInputChangeEvent) => {
        // React Native's types don't know of the selection.
        const { text, selection } = event.nativeEvent as { text: string; selection?: { end: number } };
        if (selection) setTyped({ text, before: text.slice(0, selection.end) });
        onChange?.(event);
      }}
    />
  );
}
