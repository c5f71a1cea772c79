import { createContext, useCallback, useContext, useState } from 'react';

/** For what follows a finger: told when that begins and ends. All that scrolls around it stands still meanwhile. */
export const HoldPage = createContext((_isHeld: boolean) => {});

/** For a view that scrolls: gives whether it may, and what it hands to `HoldPage` around its content. */
export function useHold(scrollEnabled = true) {
  const holdOuter = useContext(HoldPage);
  const [isHeld, setHeld] = useState(false);
  const hold = useCallback(
    (held: boolean) => {
      setHeld(held);
      holdOuter(held);
    },
    [holdOuter],
  );
  return [scrollEnabled && !isHeld, hold] as const;
}
