import { useCallback, useContext, useRef } from 'react';
import { Platform } from 'react-native';
import type { Navigator } from '#/platform/navigation';
import { EntryId } from '#/platform/openModules';
import { type createNavigatorRegistry, followBackKey } from './navigatorRegistry';

/**
 * Keeps a module's navigator in the registry of its app while the module is open. On Android, `onLeave` then tells the host
 * what the module below allows.
 */
export function useNavigator(
  registry: Omit<ReturnType<typeof createNavigatorRegistry>, 'goPage'>,
  onLeave: () => void,
) {
  const moduleId = useContext(EntryId);
  const mounted = useRef<Navigator>(null);
  const attach = useCallback(
    (navigator: Navigator) => {
      mounted.current = navigator;
      registry.addNavigator(navigator, moduleId);
      return () => {
        mounted.current = null;
        registry.deleteNavigator(navigator);
        if (Platform.OS !== 'android') return;
        onLeave();
        const level = registry.visibleRoutes();
        if (level) followBackKey(level);
      };
    },
    [registry, onLeave, moduleId],
  );
  return { mounted, attach };
}
