import type { BackHandlerStatic } from 'react-native';

type Listener = Parameters<BackHandlerStatic['addEventListener']>[1];

interface Listening {
  call: Listener;
  /** Belongs to a window of the system above the app, whose press never reaches the app. */
  inWindow?: boolean;
}

const listeners: Listening[] = [];

/** What the phone does with a press of the back key that the app leaves to it; the simulator sets it. */
export const unhandledBack = { run() {} };

/** Presses the phone's back key: asks open windows, then the app's listeners, newest first, until one has handled it. */
export function pressBack() {
  const newestFirst = listeners.toReversed();
  const inOrder = [...newestFirst.filter(one => one.inWindow), ...newestFirst.filter(one => !one.inWindow)];
  const event = new Event('hardwareBackPress');
  if (inOrder.some(listener => listener.call(event))) return true;
  unhandledBack.run();
  return false;
}

export function listen(listener: Listening) {
  listeners.push(listener);
  return {
    remove() {
      const index = listeners.indexOf(listener);
      if (index >= 0) listeners.splice(index, 1);
    },
  };
}

export const BackHandler: BackHandlerStatic = {
  exitApp: () => unhandledBack.run(),
  addEventListener: (_name, call) => listen({ call }),
};
