import { useContext, useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { CurrentPage } from '../navigation';

/** Draws clock and battery white while the page shows, for pages that are dark behind them. */
export function LightStatusBar() {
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
  return isShown && <StatusBar barStyle="light-content" />;
}
