/*
 * Checks the back key, the stack of status bar values and links to other apps without rendering
 * anything. The tests put their own functions into `unhandledBack` and `otherApps`, the objects
 * through which the phone's side is reached.
 */
import { BackHandler, Linking, StatusBar } from 'react-native';
import { expect, test } from 'vitest';
import { pressBack, unhandledBack } from './backHandler';
import { otherApps } from './linking';
import { statusBar } from './statusBar';

test('the back key asks the newest listener first and leaves the press to the phone when none takes it', () => {
  const asked: string[] = [];
  const listen = (name: string, handled: boolean) =>
    BackHandler.addEventListener('hardwareBackPress', () => {
      asked.push(name);
      return handled;
    });
  unhandledBack.run = () => asked.push('phone');
  const page = listen('page', false);
  const popup = listen('popup', true);

  expect(pressBack()).toBe(true);
  popup.remove();
  // A second removal must change nothing. `indexOf` gives -1 by then, and an unguarded `splice(-1,
  // 1)` would take `page` off the list.
  popup.remove();
  expect(pressBack()).toBe(false);
  page.remove();
  // The first press ends at `popup`, so `page` is asked only by the second one and, as it
  // declines, the phone follows.
  expect(asked).toEqual(['popup', 'page', 'phone']);
});

test('the newest status bar that sets a value holds, and what lay under it returns', () => {
  StatusBar.setBarStyle('light-content');
  const page = StatusBar.pushStackEntry({ barStyle: 'dark-content', backgroundColor: '#fff' });
  const popup = StatusBar.pushStackEntry({ backgroundColor: '#000' });
  // `popup` sets no bar style, so the one from `page` shows through.
  expect(statusBar.get()).toMatchObject({ barStyle: 'dark-content', backgroundColor: '#000' });
  StatusBar.popStackEntry(popup);
  expect(statusBar.get().backgroundColor).toBe('#fff');
  StatusBar.popStackEntry(page);
  expect(statusBar.get()).toMatchObject({ barStyle: 'light-content', backgroundColor: undefined });
});

test('a link opens only when the phone has an app for it', async () => {
  const opened: string[] = [];
  Object.assign(otherApps, {
    canOpen: (url: string) => url.startsWith('tel:'),
    open: (url: string) => opened.push(url),
  });
  await Linking.openURL('tel:10086');
  await expect(Linking.openURL('baidumap://map')).rejects.toThrow('baidumap');
  expect(opened).toEqual(['tel:10086']);
});
