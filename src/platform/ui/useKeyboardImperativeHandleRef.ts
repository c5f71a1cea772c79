import { type Ref, useImperativeHandle, useRef } from 'react';
import { Keyboard, type TextInput } from 'react-native';

/**
 * Gives the reference for a text field whose owner has the reference `ref`. After Android's back key has hidden the
 * keyboard, the field still has the focus, and `focus()` alone wouldn't bring the keyboard back. Only the owner's does: the
 * framework calls that of the field itself at every tap, which must leave the cursor alone.
 */
export function useKeyboardImperativeHandleRef(ref?: Ref<TextInput>) {
  const field = useRef<TextInput>(null);
  useImperativeHandle(ref, () => {
    const input = field.current as TextInput;
    const focus = () => {
      if (input.isFocused() && !Keyboard.isVisible()) input.blur();
      input.focus();
    };
    return new Proxy(input, {
      get(_, name) {
        if (name === 'focus') return focus;
        const member = Reflect.get(input, name);
        return typeof member === 'function' ? member.bind(input) : member;
      },
    });
  }, []);
  return field;
}
