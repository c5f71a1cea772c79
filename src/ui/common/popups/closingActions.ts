import type { ModalAction } from './ModalCard';

/** The same actions, which also close their popup: at once, or when the promise that they give is fulfilled. */
export const closingActions = (actions: ModalAction[], close: () => void) =>
  actions.map(({ onPress, ...action }) => ({
    ...action,
    onPress() {
      const result = onPress?.() as Promise<unknown> | undefined;
      // After a failure the popup stays, so that the user may press again.
      if (typeof result?.then === 'function') result.then(() => close(), ignore);
      else close();
    },
  }));

const ignore = () => {};
