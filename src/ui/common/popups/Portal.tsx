import type { ReactNode } from 'react';
import { PortalHost, portal } from '#/platform/ui/portal';

/** The way for code without a place in a page to draw something above all pages. */
export const Portal = {
  /** Stands once around an app's pages. */
  Host: PortalHost,
  /** Draws the element until it is removed. Gives its key. */
  add: (element: ReactNode) => portal.mount(element),
  remove: portal.unmount,
};
