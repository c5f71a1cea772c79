/*
 * Handles addresses that the app gives to other apps: a tel: address becomes a call dialog, the
 * others open as containers.
 */
import { emit } from '#/platform/events';
import { otherApps } from '#/platform/framework/linking';
import { openPageWithUrl } from './containers';
import { ask } from './dialogs';

async function phoneCall(number: string) {
  emit('TelState', { param: { telState: 1 } });
  // The call lasts as long as this dialog, whichever way it is answered.
  await ask({
    kind: 'alert',
    titleDict: { title: number },
    msgDict: { msg: '通话中…' },
    buttons: [{ name: '挂断', key: 'hangUp', textColor: '#FF4E4E' }],
  });
  emit('TelState', { param: { telState: 0 } });
}

Object.assign(otherApps, {
  canOpen: (url: string) => /^(tel|sms|https?|weixin|app-settings):/i.test(url),
  open(url: string) {
    if (/^tel:/i.test(url)) phoneCall(url.slice('tel:'.length));
    else openPageWithUrl(url);
  },
} satisfies typeof otherApps);
