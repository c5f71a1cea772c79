/*
 * Shows the host's dialogs, toast and loading sign by writing them into the phone state, and turns
 * the user's answer into a resolved promise. Dialogs pile up in a list, while toast and loading
 * have one slot each, which a newer one takes over.
 */
import type { DialogAnswer, HostDialogs } from '#/platform/host/contract';
import { type DialogContent, newId, phoneState } from '../phoneState';

/** Opens a dialog of the host and answers with the pressed button's key, and the typed text where it asks for one. */
export function ask(content: DialogContent) {
  const id = newId();
  return new Promise<DialogAnswer & { text?: string }>(resolve => {
    const answer = (key?: string, text?: string) => {
      // Removal goes by id, so a dialog below the top one can be answered too. A second answer
      // finds nothing to remove, and its resolve has no effect.
      phoneState.update({ dialogs: phoneState.get().dialogs.filter(dialog => dialog.id !== id) });
      resolve({ key, text });
    };
    phoneState.update({ dialogs: [...phoneState.get().dialogs, { ...content, id, answer }] });
  });
}

/** Asks for a text; nothing when the user cancels. */
export async function askText(title: string) {
  const { key, text } = await ask({
    kind: 'alert',
    titleDict: { title },
    asksText: true,
    buttons: [
      { name: '取消', key: 'cancel', textColor: '#999999' },
      { name: '确定', key: 'confirm' },
    ],
  });
  // Confirming an empty field gives null, just like cancelling.
  return key === 'confirm' && text ? text : null;
}

export const dialogs: HostDialogs = {
  alert: options => ask({ ...JSON.parse(options), kind: 'alert' }),
  sheet: options => ask({ ...JSON.parse(options), kind: 'sheet' }),
  toast(options) {
    const { type, msg, duration } = JSON.parse(options);
    return new Promise(resolve => {
      const end = () => {
        // A newer toast may hold the slot by now; it stays, and just the promise of the old one
        // resolves.
        if (phoneState.get().toast === toast) phoneState.update({ toast: null });
        resolve({});
      };
      const toast = { type, msg, end };
      phoneState.update({ toast });
      setTimeout(end, duration * 1000);
    });
  },
  showLoading: options => phoneState.update({ loading: JSON.parse(options) }),
  hideLoading: () => phoneState.update({ loading: null }),
};
