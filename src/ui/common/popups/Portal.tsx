import type { ReactNode } from 'react';
import { PortalHost, portal } from '#/platform/ui/portal';
import { useBackHandler } from '#/ui/base/core/useBackHandler';

function BackKey({ onPress }: { onPress: () => void }) {
  useBackHandler(() => {
    onPress();
    return true;
  });
  return null;
}

/** The way for code without a place in a page to draw something above all pages. */
export const Portal = {
  /** Stands once around an app's pages. */
  Host: PortalHost,
  /** Draws the element until it is removed, on request also by the back key. Gives its key. */
  add(element: ReactNode, isBackRemove = false) {
    // The newest handler is asked first: an element that knows the back key itself comes before this one.
    const key: number = portal.mount(
      <>
        {isBackRemove && <BackKey onPress={() => portal.unmount(key)} />}
        {element}
      </>,
    );
    return key;
  },
  remove: (key: number) => portal.unmount(key),
};
