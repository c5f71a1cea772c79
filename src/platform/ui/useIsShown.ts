import { useContext, useEffect, useState } from 'react';
import { CurrentPage } from '../navigation';

/** Whether the page that draws a component is on screen, with neither a page nor a module above it. */
export function useIsShown() {
  const page = useContext(CurrentPage);
  const [isShown, setShown] = useState(() => page?.isFocused() ?? true);
  useEffect(() => {
    // It may have been covered since it was drawn.
    if (page) setShown(page.isFocused());
    const stops = [
      // A page that has loaded late hears of its focus also below another module.
      page?.addListener('focus', () => setShown(page.isFocused())),
      page?.addListener('blur', () => setShown(false)),
    ];
    return () => {
      for (const stop of stops) stop?.();
    };
  }, [page]);
  return isShown;
}
