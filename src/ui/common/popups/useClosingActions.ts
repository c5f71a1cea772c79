import { useRef } from 'react';
import type { ModalAction } from './ModalCard';

/**
 * The same actions, which also close their popup: at once, or when the promise that they give is fulfilled. Until then
 * further presses do nothing. `close` gets the pressed action's text.
 */
export function useClosingActions(actions: readonly ModalAction[], close: (pressed: string) => void) {
  const isBusy = useRef(false);
  return actions.map(action => ({
    ...action,
    async onPress() {
      if (isBusy.current) return;
      isBusy.current = true;
      try {
        const result = action.onPress?.();
        if (result instanceof Promise) await result;
        close(action.text);
      } catch {
        // The popup stays, so that the user may press again.
      } finally {
        isBusy.current = false;
      }
    },
  }));
}
