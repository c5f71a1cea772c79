import { type Ref, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { TextInput as PhoneTextInput, type TextInputChangeEvent, type TextInputProps } from 'react-native';
import { cursorIn } from '../cursor';

interface Props extends TextInputProps {
  ref?: Ref<PhoneTextInput>;
}

interface Typed {
  text: string;
  /** What stands before the cursor. */
  before: string;
  /** The text that the page had until then. */
  last?: string;
  isAwaited: boolean;
}

/**
 * The phone's field, with what its typists need: Chinese words can be composed, the cursor stays where it was, and what a
 * field selects when it gets the cursor is selected only then.
 */
export function SteadyField({ ref, selectTextOnFocus, onFocus, onChange, ...props }: Props) {
  const { value } = props;
  const field = useRef<PhoneTextInput>(null);
  useImperativeHandle(ref, () => field.current as PhoneTextInput, []);
  const [typed, setTyped] = useState<Typed>();

  // What a page knows reaches its popups a moment later. The old text, handed back meanwhile, would end a word's composing.
  const isAwaited = typed?.isAwaited && value !== undefined && value === typed.last;
  useEffect(() => {
    if (isAwaited) setTyped({ ...typed, isAwaited: false });
  }, [isAwaited, typed]);

  // When the page makes another text of the typed one, phones leave the cursor only about where it was.
  // biome-ignore lint/correctness/useExhaustiveDependencies: later changes of the text have nothing to do with the cursor
  useLayoutEffect(() => {
    if (!typed || isAwaited || value === undefined || value === typed.text) return;
    const place = cursorIn(value, typed.before);
    field.current?.setSelection(place, place);
  }, [typed]);

  return (
    <PhoneTextInput
      {...props}
      value={isAwaited ? typed?.text : value}
      ref={field}
      onFocus={event => {
        // Android's own way selects all again between two digits, when the field gets another size.
        if (selectTextOnFocus && value) field.current?.setSelection(0, value.length);
        onFocus?.(event);
      }}
      onChange={(event: TextInputChangeEvent) => {
        // React Native's types don't know of the selection.
        const { text, selection } = event.nativeEvent as { text: string; selection?: { end: number } };
        const before = text.slice(0, selection?.end);
        setTyped({ text, before, last: value, isAwaited: true });
        onChange?.(event);
      }}
    />
  );
}
