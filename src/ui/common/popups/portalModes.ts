import type { ReactNode } from 'react';
import { portal as popups } from '#/platform/ui/portal';

/** The modes of the elements that were added with one. */
const modes = new Map<number, string>();

/** Draws elements above the pages, among the popups of the other kits. */
export const portal = {
  /** Gives the element's key. Of the elements with the mode "singleton" only the newest stays. */
  add(element: ReactNode, mode?: string) {
    if (mode === 'singleton') portal.removeByMode(mode);
    const key = popups.mount(element);
    if (mode) modes.set(key, mode);
    return key;
  },
  remove(key: number) {
    modes.delete(key);
    popups.unmount(key);
  },
  removeByMode(mode: string) {
    for (const [key, its] of [...modes]) if (its === mode) portal.remove(key);
  },
};
