import type { ReactNode } from 'react';
import { PortalHost, portal, usePopup } from '#/platform/ui/portal';

/** Draws its children above all pages for as long as it is there. Its functions do the same for code without a page. */
export const Portal = Object.assign(
  ({ children }: { children?: ReactNode }) => {
    usePopup(children);
    return null;
  },
  {
    /** Stands once around an app's pages. */
    Host: PortalHost,
    /** Draws the element until it is removed, or goes with its module. Gives its key. */
    add: (element: ReactNode, onGone?: () => void) => portal.mount(element, { onGone }),
    remove: portal.unmount,
  },
);
