import { Keyboard } from 'react-native';
import { isEmpty, within } from '#/platform/functions';
import { host } from '#/platform/host';
import type { DialogAnswer, DialogButton, DialogText } from '#/platform/host/contract';
import { isPressingOn, pressedDialog, pressesOver, waitOver } from '#/platform/presses';
import { shared } from '#/platform/shared';
import { colors } from '#/ui/common/theme/colors';
import type { UserWork } from './userWork';

export interface AlertOptions {
  title?: string;
  msg?: string;
  direction?: 'row' | 'column';
  titleDict?: DialogText;
  msgDict?: DialogText;
  buttons?: DialogButton[];
}

export interface SheetOptions {
  title?: string;
  titleDict?: DialogText;
  buttons?: DialogButton[];
  cancelTitle?: string;
  cancelDict?: Partial<DialogButton>;
}

type ToastKind = 'info' | 'success' | 'fail' | 'error' | 'warning';

const TitleDefDict: DialogText = {
  title: '提示',
  fontSize: 18,
  color: colors.ink,
  bold: true,
  textAlign: 'center',
  numberOfLines: 1,
};
const MsgDefDict: DialogText = {
  fontSize: 14,
  color: colors.ink,
  bold: false,
  textAlign: 'center',
  numberOfLines: 0,
};
const BtnDefDict = { fontSize: 16, textColor: colors.grey, bold: 1, backgroundColor: colors.white };

const confirmButton = { name: '确定', textColor: colors.blue, backgroundColor: colors.white, key: 'confirm' };

/** The confirming button, which comes first in a list, is handed over last: it stands at the right, or above the others. */
const forHost = (buttons: DialogButton[]) => buttons.map(button => ({ ...BtnDefDict, ...button })).reverse();

function line(field: 'title' | 'msg', defaults: DialogText, dict: DialogText, text: string) {
  if (isEmpty(text) && isEmpty(dict[field])) return undefined;
  return { ...defaults, ...dict, ...(isEmpty(text) ? {} : { [field]: text }) };
}

/** What goes sooner, nobody has read. */
const READ_MS = 350;
/** A host that can't show a dialog also answers at once. */
const TRIES = 3;

/**
 * Gives the pressed button's key, or nothing when the dialog was dismissed. A host that fails to show it counts as one
 * that dismissed it, so that nothing waits for ever. What a further press has met unread comes again.
 */
async function ask(dialog: 'alert' | 'sheet', options: object) {
  for (let count = 1; ; count++) {
    await pressesOver();
    // An iPhone would bring the keyboard back after the dialog, into a field that may empty itself for new input.
    Keyboard.dismiss();
    const shownAt = performance.now();
    const answering = showOnce(dialog, options);
    const mayPressOn = isPressingOn();
    const answer = await answering;
    pressedDialog();
    const isRead = !mayPressOn || performance.now() - shownAt >= READ_MS;
    if (isRead || count === TRIES) return answer?.key || undefined;
  }
}

async function showOnce(dialog: 'alert' | 'sheet', options: object): Promise<DialogAnswer | undefined> {
  try {
    return await host.dialogs[dialog](JSON.stringify(options));
  } catch (failure) {
    console.error(failure);
    return undefined;
  }
}

function ShowAlert(options: AlertOptions) {
  const { title = '提示', msg = '', direction = 'row', titleDict = {}, msgDict = {} } = options;
  const buttons = forHost(options.buttons ?? [confirmButton]);
  return ask('alert', {
    direction,
    titleDict: line('title', TitleDefDict, titleDict, title),
    msgDict: line('msg', MsgDefDict, msgDict, msg),
    buttons,
  });
}

export function ShowSheet(options: SheetOptions) {
  const {
    title = '',
    titleDict = { color: colors.grey, bold: false },
    buttons = [],
    cancelTitle = '',
  } = options;
  const { cancelDict = { fontSize: 14, name: '取消', backgroundColor: colors.white } } = options;
  const cancel = cancelTitle || cancelDict.name;
  return ask('sheet', {
    titleDict: line('title', TitleDefDict, titleDict, title),
    buttons: buttons.length > 0 ? forHost(buttons) : undefined,
    cancelDict: cancel ? { ...BtnDefDict, ...cancelDict, name: cancel } : undefined,
  });
}

export function ShowLoading(msg = '') {
  host.dialogs.showLoading(JSON.stringify({ type: 'loading', msg }));
}

export function HideLoading() {
  host.dialogs.hideLoading();
}

// One alert, one toast and one loading indicator at a time, in both apps together: further ones are dropped. Whoever
// waits for a dropped one goes on at once, as if it had been dismissed.

/** The alert that came last, until it is answered. */
let lastAlert: Promise<unknown> = Promise.resolve();

export async function alertOnce(options: AlertOptions) {
  if (shared.showAlert) return undefined;
  shared.showAlert = true;
  const answer = ShowAlert(options);
  lastAlert = answer;
  const key = await answer;
  shared.showAlert = false;
  return key;
}

type Alert = (options: AlertOptions) => Promise<string | undefined>;

/**
 * For what nobody may miss, such as why a page closes: it waits until no other alert is open. Gives the pressed button's
 * key: nothing for who has dismissed it. What several requests have to say in the same words is said once.
 */
export function inTurn(alert: Alert, { heldForUser }: Pick<UserWork, 'heldForUser'>): Alert {
  const latest = heldForUser(() => new Map<string | undefined, Promise<string | undefined>>());
  return options => {
    const waiting = latest.get();
    const ask = async () => {
      while (shared.showAlert) await lastAlert;
      // It concerns nobody who has signed in since.
      return waiting === latest.get() ? alert(options) : undefined;
    };
    const answer = waiting.get(options.msg) ?? ask().finally(() => waiting.delete(options.msg));
    waiting.set(options.msg, answer);
    return answer;
  };
}

const READ_PER_SECOND = 8;
/** A shorter toast is gone before the eye is there. */
const SHORTEST_SECONDS = 1.5;

/**
 * A text stays until it is read. The seconds only say how long it holds back the next toast, and whoever waits: what
 * a press sends awaits this before it leaves the page.
 */
export async function showToast(msg: string, type: ToastKind = 'info', seconds = 0.5) {
  if (typeof msg !== 'string' || isEmpty(msg) || shared.showToast) return;
  shared.showToast = true;
  const duration = Math.max(SHORTEST_SECONDS, seconds, msg.length / READ_PER_SECOND);
  const end = Promise.resolve().then(() => host.dialogs.toast(JSON.stringify({ type, msg, duration })));
  await within(seconds * 1000, end).catch(console.error);
  shared.showToast = false;
}

export function showLoadingOnce(text = '加载中...') {
  if (shared.showLoading) return;
  shared.showLoading = true;
  ShowLoading(text);
}

export function hideLoadingOnce() {
  if (shared.showLoading) waitOver();
  shared.showLoading = false;
  HideLoading();
}
