import { useEffect } from 'react';
import { host } from '#/platform/host';
import { useIsShown } from '#/platform/ui/useIsShown';
import { nativeBridge } from '#/shell/sales/nativeBridge';

/** Turns the screen on its side while the page shows: what opens above it stands upright. */
export function useLandscape() {
  const isShown = useIsShown();
  useEffect(() => {
    if (!isShown) return undefined;
    nativeBridge.supportPan(false);
    host.orientation('landscape');
    return () => host.orientation('portrait');
  }, [isShown]);
}
