import { useContext, useEffect } from 'react';
import { on } from '#/platform/events';
import { host } from '#/platform/host';
import { CurrentPage, type PageNavigation } from '#/platform/navigation';
import { remembered } from '#/platform/remembered';

/** What a service fills: an `Answer` or a `PagedList`. */
export interface Loaded {
  readonly hasFailed: boolean;
  refresh: () => void;
  renew: () => void;
  signedIn: () => void;
}

/** What a page shows besides its lists. */
const answersOf = remembered((_page: PageNavigation) => new Set<Loaded>());

/**
 * Asks again when the page shows again, when nobody knows whether what it has sent was done, after a new login and, if it
 * has failed, when the network is back; until the returned function is called.
 */
function keepFresh(loaded: Loaded, page: PageNavigation | undefined) {
  let wasCovered = false;
  const stops = [
    on('SIGNED_IN', loaded.signedIn),
    on('UNANSWERED', () => (!page || page.isFocused()) && loaded.renew()),
    host.device.onConnection(isConnected => isConnected && loaded.hasFailed && loaded.renew()),
    page?.addListener('blur', () => {
      wasCovered = true;
    }),
    page?.addListener('focus', () => {
      if (wasCovered) loaded.renew();
      wasCovered = false;
    }),
  ];
  return () => {
    for (const stop of stops) stop?.();
  };
}

export function useFresh(loaded: Loaded) {
  const page = useContext(CurrentPage);
  useEffect(() => keepFresh(loaded, page), [loaded, page]);
}

/** The same for an answer, which is also asked for again when the user pulls the page down. */
export function useFreshAnswer(answer: Loaded) {
  useFresh(answer);
  const page = useContext(CurrentPage);
  useEffect(() => {
    if (!page) return;
    const answers = answersOf(page).add(answer);
    return () => void answers.delete(answer);
  }, [answer, page]);
}

/** Asks again for all answers that the page shows. */
export function useRefresh() {
  const page = useContext(CurrentPage);
  return () => {
    if (page) for (const answer of answersOf(page)) answer.refresh();
  };
}
