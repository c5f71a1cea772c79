import { useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';
import { useIsOnTop } from '#/platform/openModules';

/**
 * While `active` and no other module covers this one, the phone's back key runs the handler before those of the pages
 * and popups below. The press goes no further when the handler answers true.
 */
export function useBackHandler(handler: () => boolean, active = true) {
  const latest = useRef(handler);
  latest.current = handler;
  const isOnTop = useRef(useIsOnTop()).current;
  useEffect(() => {
    if (!active) return;
    const subscription = BackHandler.addEventListener(
      'hardwareBackPress',
      () => isOnTop() && latest.current(),
    );
    return () => subscription.remove();
  }, [active, isOnTop]);
}
