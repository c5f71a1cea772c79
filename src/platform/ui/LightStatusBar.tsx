import { useEffect } from 'react';
import { StatusBar, type StatusBarStyle } from 'react-native';
import { useIsShown } from './useIsShown';

/** How the app that is on screen draws clock and battery where no page asks for white. */
let usualStyle: StatusBarStyle = 'dark-content';
const lightBars = new Set<object>();

/** The framework's own component would stay dark after the host, or the other app, has drawn them in its way. */
const draw = () => StatusBar.setBarStyle(lightBars.size > 0 ? 'light-content' : usualStyle);

/** Called whenever an app comes on screen. */
export function setStatusBarStyle(style: StatusBarStyle) {
  usualStyle = style;
  draw();
}

/** Draws clock and battery white while the page shows, for pages that are dark behind them. */
export function LightStatusBar() {
  const isShown = useIsShown();
  useEffect(() => {
    if (!isShown) return;
    const bar = {};
    lightBars.add(bar);
    draw();
    return () => {
      lightBars.delete(bar);
      draw();
    };
  }, [isShown]);
  return null;
}
