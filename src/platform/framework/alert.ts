import type { AlertStatic } from 'react-native';

function refuse(): never {
  throw new Error("The app's dialogs are the host's: use host.dialogs");
}

/** The browser edition shows nothing here, which would hide the mistake. */
export const Alert: AlertStatic = { alert: refuse, prompt: refuse };
