import { useEffect, useLayoutEffect } from 'react';
import { Keyboard, TextInput } from 'react-native';
import { screenChanged } from '../presses';

let open: symbol[] = [];

/**
 * For what covers the page while it is open: neither it nor what shows again below it takes a second press, and the
 * keyboard of the page leaves it its room.
 */
export function useNewLayer(isOpen: boolean) {
  const { currentlyFocusedInput } = TextInput.State;
  const typedInto = currentlyFocusedInput();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the field counts that had the keyboard when the layer opened
  useEffect(() => {
    if (!isOpen) return undefined;
    // It may have given the keyboard to a field of its own.
    if (typedInto === currentlyFocusedInput()) typedInto?.blur();
    screenChanged();
    return screenChanged;
  }, [isOpen]);
  useLayoutEffect(() => {
    if (!isOpen) return undefined;
    const own = Symbol('layer');
    open = [...open, own];
    return () => {
      // Android hands the cursor of a field that goes away to the first one that is left.
      if (open.at(-1) === own) Keyboard.dismiss();
      open = open.filter(other => other !== own);
    };
  }, [isOpen]);
}
