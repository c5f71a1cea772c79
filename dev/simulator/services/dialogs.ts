import type { DialogAnswer, HostDialogs } from '#/platform/host/contract';
import { type Dialog, newId, phoneState } from '../state';

/** Opens a dialog of the host and answers with the pressed button's key. */
export function ask(dialog: Omit<Dialog, 'id' | 'answer'>) {
  const id = newId();
  return new Promise<DialogAnswer>(resolve => {
    const answer = (key: string) => {
      phoneState.update({ dialogs: phoneState.current.dialogs.filter(open => open.id !== id) });
      resolve({ key });
    };
    phoneState.update({ dialogs: [...phoneState.current.dialogs, { ...dialog, id, answer }] });
  });
}

export const dialogs: HostDialogs = {
  alert: options => ask({ kind: 'alert', ...JSON.parse(options) }),
  sheet: options => ask({ kind: 'sheet', ...JSON.parse(options) }),
  toast(options) {
    const { type, msg, duration } = JSON.parse(options);
    const toast = { type, msg };
    phoneState.update({ toast });
    return new Promise(resolve => {
      setTimeout(() => {
        if (phoneState.current.toast === toast) phoneState.update({ toast: null });
        resolve({});
      }, duration * 1000);
    });
  },
  showLoading: options => phoneState.update({ loading: JSON.parse(options) }),
  hideLoading: () => phoneState.update({ loading: null }),
};
