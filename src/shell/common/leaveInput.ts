import { useContext, useEffect, useRef } from 'react';
import { onBackKey } from '#/platform/backKey';
import { CurrentPage, type PageNavigation, WayBack } from '#/platform/navigation';
import { confirm } from '#/ui/common/popups/confirm';

/** Pages whose form is there again for who has left them. */
export const keepingPages = new WeakSet<PageNavigation>();

/** Leaves a page with a form: at once when nothing would be lost with it, else when the user has agreed. */
export async function leaveInput(
  hasInput: boolean,
  leave: () => void,
  title = '确定要离开？',
  page?: PageNavigation,
) {
  if (!hasInput || (await confirm('离开后目前填写的内容将不被保留', { title, page }))) leave();
}

/** The same for the page around a component: gives what its back arrow does. The phone's back key does so as well. */
export function useLeaveInput(hasInput: boolean, onBack?: () => void, title?: string) {
  const page = useContext(CurrentPage);
  const wayBack = useContext(WayBack);
  const leave = onBack ?? wayBack;
  const ask = () => {
    const isLost = hasInput && !(page && keepingPages.has(page));
    if (leave) leaveInput(isLost, leave, title, page);
  };
  const latest = useRef(ask);
  latest.current = ask;
  useEffect(() => {
    if (!hasInput) return undefined;
    const allowSwipe = page?.keepFromSwipe();
    const backKey = onBackKey('page', () => {
      const isShown = page?.isFocused() ?? false;
      if (isShown) latest.current();
      return isShown;
    });
    return () => {
      allowSwipe?.();
      backKey.remove();
    };
  }, [hasInput, page]);
  return leave && ask;
}
