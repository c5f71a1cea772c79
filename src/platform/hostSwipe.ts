import { Platform } from 'react-native';
import { host } from './host';
import { containers, onModuleChange } from './openModules';

/** The modules of the pages that something would be lost with, once for each page. */
const keepers = new Set<{ moduleId: number }>();
let isAllowed = true;

/** An iPhone's host closes a container with all its pages, also those below the one on top. */
function tellHost() {
  const entries = containers.at(-1)?.entries ?? [];
  const isKept = [...keepers].some(({ moduleId }) => entries.some(({ id }) => id === moduleId));
  host.allowBackGesture(isAllowed && !isKept);
}

/** Whether the host may take the back gesture, as long as no page keeps it from that. */
export function allowHostSwipe(allowed: boolean) {
  isAllowed = allowed;
  tellHost();
}

/** Keeps an iPhone's host from closing this module by a swipe until the returned function is called. */
export function keepFromHostSwipe(moduleId: number) {
  // Android's host asks the app first.
  if (Platform.OS !== 'ios') return () => {};
  const keeper = { moduleId };
  keepers.add(keeper);
  tellHost();
  // Another container that opens is on top only a moment later.
  const stop = onModuleChange(moduleId, () => queueMicrotask(tellHost));
  return () => {
    stop();
    keepers.delete(keeper);
    tellHost();
  };
}
