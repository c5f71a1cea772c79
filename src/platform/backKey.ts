import { BackHandler, type NativeEventSubscription } from 'react-native';

/** Who is asked first: what lies above the pages, then the page on screen, then whoever leaves pages and modules. */
const ranks = ['layer', 'page', 'navigator'] as const;

interface Listener {
  rank: (typeof ranks)[number];
  /** Tells whether it dealt with the press. */
  press: () => boolean;
}

/** The newest first. */
let listeners: readonly Listener[] = [];
let subscription: NativeEventSubscription | undefined;

function pressed() {
  return ranks.some(rank =>
    listeners.filter(listener => listener.rank === rank).some(({ press }) => press()),
  );
}

function listen(next: readonly Listener[]) {
  listeners = next;
  subscription?.remove();
  // Anew each time, for the phone asks the newest first, and the library that draws the pages listens as well.
  subscription = next.length > 0 ? BackHandler.addEventListener('hardwareBackPress', pressed) : undefined;
}

/** Hears of the phone's back key, whenever it began to listen, after those of a higher rank and the newer ones of its own. */
export function onBackKey(rank: Listener['rank'], press: Listener['press']) {
  const listener = { rank, press };
  listen([listener, ...listeners]);
  return { remove: () => listen(listeners.filter(other => other !== listener)) };
}
