/*
 * Draws the strip at the top of the screen from three sources: the app's status bar wishes, the
 * phone's network option and a timer. `dark` is set when the top screen is not a module of the
 * app, and then it outweighs what the app asked for.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { statusBar } from '#/platform/framework/statusBar';
import { statusBarHeight, system } from '../phone';
import { usePhone } from './usePhone';

const clock = () => new Date().toLocaleTimeString('zh-CN', { hour: '2-digit', minute: '2-digit' });

/** Clock, network and battery in the colours that the app asks for, or dark over the host's own pages. */
export function StatusBarStrip({ dark }: { dark: boolean }) {
  const { barStyle, backgroundColor, hidden } = useSyncExternalStore(statusBar.subscribe, statusBar.get);
  const network = usePhone(state => state.options.network);
  const [time, setTime] = useState(clock);
  useEffect(() => {
    // `clock` is passed as an updater, so React calls it at each tick. The text usually stays the
    // same for a minute, and an equal text changes nothing on screen.
    const timer = setInterval(() => setTime(clock), 1000);
    return () => clearInterval(timer);
  }, []);
  // The app can hide the strip over its own modules only.
  if (hidden && !dark) return null;
  // Only `light-content` gives white text; any other style, or none, gives black. The app's
  // background colour counts only on Android and over a module.
  const isDark = dark || barStyle !== 'light-content';
  return (
    <div
      className="phone-status"
      style={{
        height: statusBarHeight,
        color: isDark ? '#000' : '#fff',
        backgroundColor: dark || system === 'ios' ? undefined : (backgroundColor as string | undefined),
      }}
    >
      <span>{time}</span>
      <span>
        {{ wifi: 'Wi-Fi', '4g': '4G', '3g': '3G', none: '无网络' }[network]}
        <svg viewBox="0 0 25 12" width="25" height="12" aria-hidden="true">
          <rect x=".5" y=".5" width="21" height="11" rx="3" fill="none" stroke="currentColor" opacity=".5" />
          <rect x="2" y="2" width="15" height="8" rx="1.5" fill="currentColor" />
          <path d="M23 4v4c1-.3 1.5-1 1.5-2S24 4.300 23 4z" fill="currentColor" opacity=".5" />
        </svg>
      </span>
    </div>
  );
}
