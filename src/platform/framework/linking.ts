import type { LinkingImpl } from 'react-native';
import { Linking as WebLinking } from 'react-native-web';

/** The phone's other apps. The simulator replaces both members; without it there are none. */
export const otherApps = {
  canOpen: (_url: string) => false,
  open: (_url: string) => {},
};

async function openURL(url: string) {
  if (!otherApps.canOpen(url)) throw new Error(`No app on this phone opens ${url}`);
  otherApps.open(url);
}

export const Linking: LinkingImpl = Object.assign(Object.create(WebLinking), {
  getInitialURL: async () => null,
  canOpenURL: async (url: string) => otherApps.canOpen(url),
  openURL,
  openSettings: () => openURL('app-settings:'),
});
