import type { BackHandlerStatic } from 'react-native';

type Listener = Parameters<BackHandlerStatic['addEventListener']>[1];

const listeners: { call: Listener }[] = [];

/** What the phone does with a press of the back key that the app leaves to it; the simulator sets it. */
export const unhandledBack = { run() {} };

/** Presses the phone's back key: asks the listeners, newest first, until one has handled it. */
export function pressBack() {
  if (listeners.toReversed().some(listener => listener.call())) return true;
  unhandledBack.run();
  return false;
}

export const BackHandler: BackHandlerStatic = {
  exitApp: () => unhandledBack.run(),
  addEventListener(_name, call) {
    const listener = { call };
    listeners.push(listener);
    return {
      remove() {
        const index = listeners.indexOf(listener);
        if (index >= 0) listeners.splice(index, 1);
      },
    };
  },
};
