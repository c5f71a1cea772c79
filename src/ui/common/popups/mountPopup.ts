import type { ReactElement, Ref } from 'react';
import { Portal } from './Portal';

/** What a caller gets through `ref` to close his popup himself. */
export interface PopupHandle {
  onClose(): void;
}

export interface PopupOptions<Handle = PopupHandle> {
  ref?: Ref<Handle>;
  isBackRemove?: boolean;
}

/** Draws a popup's view above the pages until it reports that its closing has ended. */
export function mountPopup(
  view: (onAnimationEnd: (visible: boolean) => void) => ReactElement,
  isBackRemove?: boolean,
) {
  const key = Portal.add(
    view(visible => {
      if (!visible) Portal.remove(key);
    }),
    isBackRemove,
  );
}
