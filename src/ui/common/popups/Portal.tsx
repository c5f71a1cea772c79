import type { ReactNode } from 'react';
import { PortalHost, portal } from '#/platform/ui/portal';

/** The way for code without a place in a page to draw something above all pages. */
export const Portal = {
  /** Stands once around an app's pages. */
  Host: PortalHost,
  /** Draws the element until it is removed, or goes with its module. Gives its key. */
  add: (element: ReactNode, onGone?: () => void) => portal.mount(element, { onGone }),
  remove: portal.unmount,
};
