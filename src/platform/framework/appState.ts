import type { AppStateStatic, AppStateStatus } from 'react-native';

let state: AppStateStatus = 'active';
const listeners = new Set<(state: AppStateStatus) => void>();

/** Sends the app to the background or brings it back; for the simulator. */
export function setAppState(next: AppStateStatus) {
  if (next === state) return;
  state = next;
  for (const listener of listeners) listener(state);
}

export const AppState: AppStateStatic = {
  isAvailable: true,
  get currentState() {
    return state;
  },
  addEventListener(type, listener) {
    const call = (next: AppStateStatus) => listener(next);
    if (type === 'change') listeners.add(call);
    return { remove: () => listeners.delete(call) };
  },
};
