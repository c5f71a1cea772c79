import { useSyncExternalStore } from 'react';
import { on } from '#/platform/events';
import { portal } from '#/platform/ui/portal';

let isLoginWanted = false;
on('RESET_TO_LOGIN', () => {
  isLoginWanted = true;
});

/** Whether a service has refused something for want of a login, and nobody has signed in since. */
export const wantsLogin = () => isLoginWanted;

/** A value that is made anew for the next user. */
interface Held<Value> {
  get(): Value;
  set(value: Value): void;
}

/**
 * Owns what the apps keep in memory for whoever is signed in, so that nobody finds, or sends, what another user left.
 * Each app has one; every sign-in, sign-out and change of position passes its `handOver`.
 */
export function createUserWork() {
  const ofSignIn: (() => void)[] = [];
  const ofUser: (() => void)[] = [];
  const followers = new Set<() => void>();
  /** Who worked last. He may have signed out since. */
  let last: string | undefined;
  /** How often somebody has taken over from another user. */
  let count = 0;

  function hold<Value>(renewals: (() => void)[], create: () => Value, end?: (value: Value) => void) {
    let value = create();
    renewals.push(() => {
      const former = value;
      value = create();
      end?.(former);
    });
    const held: Held<Value> = {
      get: () => value,
      set(next) {
        value = next;
      },
    };
    return held;
  }

  const subscribe = (follower: () => void) => {
    followers.add(follower);
    return () => void followers.delete(follower);
  };
  function takeOver(next?: string) {
    if (next === undefined || next === last) return false;
    const isFirst = last === undefined;
    last = next;
    if (isFirst) return false;
    count += 1;
    portal.clear();
    for (const renew of ofUser) renew();
    return true;
  }

  return {
    /** Holds a value until the sign-in ends. `end` gets what was held. */
    heldForSignIn: <Value>(create: () => Value, end?: (value: Value) => void) => hold(ofSignIn, create, end),
    /** Holds a value until somebody else begins to work: whoever signs in again finds it as he left it. */
    heldForUser: <Value>(create: () => Value) => hold(ofUser, create),
    /**
     * Ends a user's work. The next one is named by his number, and by his position where he has several; without a name
     * nobody is signed in. Tells whether he takes over from somebody else.
     */
    handOver(next?: string) {
      if (next) isLoginWanted = false;
      for (const renew of ofSignIn) renew();
      const isAnother = takeOver(next);
      for (const follow of [...followers]) follow();
      return isAnother;
    },
    /** Another number for each user. */
    useUserCount: () => useSyncExternalStore(subscribe, () => count),
    /** What a component shows of the signed-in user, also after he has changed. */
    useUser: <Value>(read: () => Value) => useSyncExternalStore(subscribe, read),
  };
}

export type UserWork = ReturnType<typeof createUserWork>;
