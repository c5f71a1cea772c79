import { createContext, type ReactElement, type ReactNode, useContext, useEffect, useState } from 'react';
import type { PageNavigation } from '#/platform/navigation';
import { Portal } from './Portal';

/** What a caller gets through `ref` to close his popup himself. */
export interface PopupHandle {
  onClose(): void;
}

/** What a popup shows; a function gets what closes the popup, with an answer for whoever opened it. */
export type PopupContent<Answer> = ReactNode | ((close: (answer?: Answer) => void) => ReactNode);

const Settle = createContext((_answer?: unknown) => {});

/**
 * Draws a popup's view above the pages until it reports that its closing has ended. Gives the answer as soon as the
 * popup begins to close, or nothing when it was closed without one. What concerns a single `page` goes with that.
 */
export function mountPopup<Answer>(
  view: (onAnimationEnd: (visible: boolean) => void) => ReactElement,
  page?: PageNavigation,
) {
  return new Promise<Answer | undefined>(resolve => {
    const settle = (answer?: unknown) => {
      stop?.();
      resolve(answer as Answer | undefined);
    };
    const key = Portal.add(
      <Settle value={settle}>
        {view(visible => {
          if (!visible) Portal.remove(key);
        })}
      </Settle>,
      settle,
    );
    const stop = page?.addListener('blur', () => Portal.remove(key));
  });
}

interface End {
  then?: () => void;
  answer?: unknown;
}

/**
 * The state of a popup that is open from the start and closes itself, once. What is to follow the closing runs as soon
 * as the popup has been told to hide.
 */
export function useOpenUntilClosed() {
  const settle = useContext(Settle);
  const [end, setEnd] = useState<End>();
  useEffect(() => {
    if (!end) return;
    settle(end.answer);
    end.then?.();
  }, [end, settle]);
  const close = (then?: () => void, answer?: unknown) => setEnd(earlier => earlier ?? { then, answer });
  return { visible: !end, close };
}
