import { isEmpty, within } from '#/platform/functions';
import { host } from '#/platform/host';
import type { DialogAnswer, DialogButton, DialogText } from '#/platform/host/contract';
import { shared } from '#/platform/shared';

interface Answered {
  /** Gets the pressed button's key. */
  resolve?: (key: string) => void;
  /** Runs when the dialog was dismissed. */
  reject?: () => void;
}

export interface AlertOptions extends Answered {
  title?: string;
  msg?: string;
  direction?: 'row' | 'column';
  titleDict?: DialogText;
  msgDict?: DialogText;
  buttons?: DialogButton[];
}

export interface SheetOptions extends Answered {
  title?: string;
  titleDict?: DialogText;
  buttons?: DialogButton[];
  cancelTitle?: string;
  cancelDict?: Partial<DialogButton>;
}

export interface ToastOptions {
  msg: string;
  type?: string;
  /** In seconds. */
  duration?: number;
  onClose?: () => void;
}

const TitleDefDict: DialogText = {
  title: '提示',
  fontSize: 18,
  color: '#333333',
  bold: true,
  textAlign: 'center',
  numberOfLines: 1,
};
const MsgDefDict: DialogText = {
  fontSize: 14,
  color: '#333333',
  bold: false,
  textAlign: 'center',
  numberOfLines: 0,
};
const BtnDefDict = { fontSize: 16, textColor: '#999999', bold: 1, backgroundColor: '#FFFFFF' };

const confirmButton = { name: '确定', textColor: '#3072F6', backgroundColor: '#FFFFFF', key: 'confirm' };

/** The host lays buttons out from the last to the first. */
const forHost = (buttons: DialogButton[]) => buttons.map(button => ({ ...BtnDefDict, ...button })).reverse();

function line(field: 'title' | 'msg', defaults: DialogText, dict: DialogText, text: string) {
  if (isEmpty(text) && isEmpty(dict[field])) return undefined;
  return { ...defaults, ...dict, ...(isEmpty(text) ? {} : { [field]: text }) };
}

/** A host that fails to show a dialog counts as one that dismissed it, so that nothing waits for ever. */
async function ask(dialog: 'alert' | 'sheet', options: object, { resolve, reject }: Answered) {
  const answer: DialogAnswer | undefined = await Promise.resolve()
    .then(() => host.dialogs[dialog](JSON.stringify(options)))
    .catch(failure => {
      console.error(failure);
      return undefined;
    });
  if (answer?.key) resolve?.(answer.key);
  else reject?.();
}

export function ShowAlert(options: AlertOptions) {
  const { title = '提示', msg = '', direction = 'row', titleDict = {}, msgDict = {} } = options;
  const buttons = forHost(options.buttons ?? [confirmButton]);
  ask(
    'alert',
    {
      direction,
      titleDict: line('title', TitleDefDict, titleDict, title),
      msgDict: line('msg', MsgDefDict, msgDict, msg),
      buttons,
    },
    options,
  );
}

export function ShowSheet(options: SheetOptions) {
  const {
    title = '',
    titleDict = { color: '#999999', bold: false },
    buttons = [],
    cancelTitle = '',
  } = options;
  const { cancelDict = { fontSize: 14, name: '取消', backgroundColor: '#FFFFFF' } } = options;
  const cancel = cancelTitle || cancelDict.name;
  ask(
    'sheet',
    {
      titleDict: line('title', TitleDefDict, titleDict, title),
      buttons: buttons.length > 0 ? forHost(buttons) : undefined,
      cancelDict: cancel ? { ...BtnDefDict, ...cancelDict, name: cancel } : undefined,
    },
    options,
  );
}

const TOAST_GRACE_MS = 5000;

/** A host that never tells of a toast's end, as when its screen has closed, must not hold back all later ones. */
export async function ShowToast({ msg, type = 'info', duration = 0.5, onClose }: ToastOptions) {
  if (typeof msg !== 'string' || !msg) return;
  const end = Promise.resolve().then(() => host.dialogs.toast(JSON.stringify({ type, msg, duration })));
  await within(duration * 1000 + TOAST_GRACE_MS, end).catch(console.error);
  onClose?.();
}

export function ShowLoading(msg = '') {
  host.dialogs.showLoading(JSON.stringify({ type: 'loading', msg }));
}

export function HideLoading() {
  host.dialogs.hideLoading();
}

// One alert, one toast and one loading indicator at a time, in both apps together: further ones are dropped.

export function alertOnce(options: AlertOptions) {
  if (shared.showAlert) return;
  shared.showAlert = true;
  ShowAlert({
    ...options,
    resolve: key => {
      shared.showAlert = false;
      options.resolve?.(key);
    },
    reject: () => {
      shared.showAlert = false;
      options.reject?.();
    },
  });
}

/** Tells whether the toast is shown. */
export function toastOnce(options: ToastOptions) {
  if (typeof options.msg !== 'string' || isEmpty(options.msg) || shared.showToast) return false;
  shared.showToast = true;
  ShowToast({
    ...options,
    onClose: () => {
      shared.showToast = false;
      options.onClose?.();
    },
  });
  return true;
}

/**
 * Shows a toast and takes the next step when it has gone, or at once when another toast is in its way.
 * What a press sends awaits this: until the page has gone, another press would send the same again.
 */
export async function toastThen(text: string, step?: () => void) {
  await new Promise<void>(resolve => {
    if (!toastOnce({ msg: text, onClose: resolve })) resolve();
  });
  step?.();
}

export function showLoadingOnce(text = '加载中...') {
  if (shared.showLoading) return;
  shared.showLoading = true;
  ShowLoading(text);
}

export function hideLoadingOnce() {
  shared.showLoading = false;
  HideLoading();
}
