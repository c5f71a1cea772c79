import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { Keyboard, type TextInput } from 'react-native';

/**
 * Gives the reference for a text field whose owner has the reference `ref`. After Android's back key has hidden the
 * keyboard, the field still has the focus, and `focus()` alone wouldn't bring the keyboard back.
 */
export function useKeyboardImperativeHandleRef(ref?: Ref<TextInput>) {
  const field = useRef<TextInput>(null);
  useLayoutEffect(() => {
    const input = field.current;
    if (!input) return;
    const focus = input.focus.bind(input);
    input.focus = () => {
      if (input.isFocused() && !Keyboard.isVisible()) input.blur();
      focus();
    };
  }, []);
  useImperativeHandle(ref, () => field.current as TextInput, []);
  return field;
}
