import { useEffect } from 'react';
import { host } from '#/platform/host';
import { nativeBridge } from '#/shell/sales/nativeBridge';

/** Turns the screen on its side for as long as the page is open. */
export function useLandscape() {
  useEffect(() => {
    nativeBridge.supportPan(false);
    host.orientation('landscape');
    return () => host.orientation('portrait');
  }, []);
}
