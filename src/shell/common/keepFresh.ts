import { useContext, useEffect } from 'react';
import { on } from '#/platform/events';
import { host } from '#/platform/host';
import { CurrentPage, type PageNavigation } from '#/platform/navigation';
import { remembered } from '#/platform/remembered';
import { Answer } from './Answer';
import type { PagedList } from './PagedList';
import { allSent } from './sendOnce';
import { wantsLogin } from './userWork';

// biome-ignore lint/suspicious/noExplicitAny: whatever they hold
type Loaded = Answer<any, any> | PagedList<any, any, any>;

/** What each open page shows besides its lists. */
const answersOf = remembered((_page: PageNavigation) => new Set<Loaded>());

/**
 * Asks again when the page shows again, when what it has sent was refused or stayed without an answer, when the phone turns
 * out to be elsewhere, after a new login and, if it has failed, when the network is back; answers also when the page is
 * pulled down. The returned function ends it.
 */
export function keepFresh(loaded: Loaded, page: PageNavigation | undefined) {
  let wasShown = false;
  // A page may be opened below another one.
  let wasCovered = page?.isFocused() === false;
  let hasEnded = false;
  let pause: ReturnType<typeof setTimeout> | undefined;
  const answers = page && loaded instanceof Answer ? answersOf(page) : undefined;
  answers?.add(loaded);
  const isShown = () => !page || page.isFocused();
  /** For what a load under way doesn't know yet. */
  const renewAfterLoad = async () => {
    await loaded.ended;
    if (!hasEnded && isShown()) loaded.renew();
  };
  const renew = async () => {
    // Who leaves while something is being sent comes back before the service has stored it.
    await allSent();
    if (!hasEnded && isShown()) loaded.renew();
  };
  const stops = [
    () => answers?.delete(loaded),
    on('SIGNED_IN', loaded.signedIn),
    on('SENT_IN_VAIN', () => isShown() && loaded.renew()),
    on('PLACE_CHANGED', renewAfterLoad),
    host.device.onConnection(isConnected => isConnected && loaded.hasFailed && loaded.renew()),
    page?.addListener('blur', () => {
      wasCovered = true;
    }),
    page?.addListener('focus', () => {
      // The host's pages and other apps cover a page without a word. Among them is the login: who leaves that without
      // signing in must not be led back to it.
      const isBack = wasCovered || (wasShown && !wantsLogin());
      // What was chosen on the page above may ask for something else now.
      if (isBack) pause = setTimeout(renew);
      wasShown = true;
      wasCovered = false;
    }),
    () => {
      clearTimeout(pause);
      hasEnded = true;
    },
  ];
  return () => {
    for (const stop of stops) stop?.();
  };
}

export function useFresh(loaded: Loaded) {
  const page = useContext(CurrentPage);
  useEffect(() => keepFresh(loaded, page), [loaded, page]);
}

/** Asks again for the answers that the page shows, as pulling it down does. Settles once they are there. */
function refreshAnswers(page: PageNavigation | undefined) {
  const answers = page ? [...answersOf(page)] : [];
  for (const answer of answers) answer.pull();
  return Promise.all(answers.map(({ ended }) => ended));
}

export function useRefresh() {
  const page = useContext(CurrentPage);
  return () => refreshAnswers(page);
}
