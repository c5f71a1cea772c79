import { useLayoutEffect, useRef } from 'react';
import { onBackKey } from './backKey';
import { useIsOnTop } from './openModules';

/**
 * While `active` and no other module covers this one, the phone's back key runs the handler before those of the pages
 * and of the layers that opened earlier. The press goes no further when the handler answers true.
 */
export function useBackHandler(handler: () => boolean, active = true) {
  const latest = useRef(handler);
  latest.current = handler;
  const isOnTop = useRef(useIsOnTop()).current;
  // Not a moment later than the layer shows: the key would leave the page below it.
  useLayoutEffect(() => {
    if (!active) return;
    return onBackKey('layer', () => isOnTop() && latest.current()).remove;
  }, [active, isOnTop]);
}
