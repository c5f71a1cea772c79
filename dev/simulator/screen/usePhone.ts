import { useSyncExternalStore } from 'react';
import { phoneState } from '../phoneState';

/** Reads a part of the phone's state and draws anew when that part changes. */
export function usePhone<Part>(select: (state: ReturnType<typeof phoneState.get>) => Part) {
  return useSyncExternalStore(phoneState.watch, () => select(phoneState.get()));
}
