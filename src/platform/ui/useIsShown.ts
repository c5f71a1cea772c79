import { useContext, useEffect, useState } from 'react';
import { CurrentPage } from '../navigation';

/** Whether the page that draws a component is on screen, with neither a page nor a module above it. */
export function useIsShown() {
  const page = useContext(CurrentPage);
  const [isShown, setShown] = useState(() => page?.isFocused() ?? true);
  useEffect(() => {
    const stops = [
      page?.addListener('focus', () => setShown(true)),
      page?.addListener('blur', () => setShown(false)),
    ];
    return () => {
      for (const stop of stops) stop?.();
    };
  }, [page]);
  return isShown;
}
