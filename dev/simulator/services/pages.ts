/*
 * Opens and closes the host's pages as a stack in the phone state, whose last container is on top.
 * Links, the login sheet and refused operations lead into it, the latter two by way of a dialog
 * whose answer decides what follows.
 */
import { emit } from '#/platform/events';
import { parseAppLink } from '#/platform/links';
import type { PageParams } from '#/platform/navigation';
import { drivers } from '#dev/samples/people';
import { type Container, newId, phoneState } from '../state';
import { ask } from './dialogs';
import { signIn } from './storage';

/**
 * Takes the id off each member of the union separately. A plain Omit would keep just the fields
 * that the members share.
 */
type Page = Container extends infer Kind ? (Kind extends Container ? Omit<Kind, 'id'> : never) : never;

function open(page: Page) {
  const container = { ...page, id: newId() } as Container;
  phoneState.update({ containers: [...phoneState.current.containers, container] });
}

export const start = (module: string, params: PageParams = {}) => open({ kind: 'module', module, params });

export function closeContainer() {
  phoneState.update({ containers: phoneState.current.containers.slice(0, -1) });
}

export function openPageWithUrl(url: string, title?: string) {
  if (/^kzapp:\/\/driver\//i.test(url)) {
    const { routeName, params } = parseAppLink(url);
    // The page is set last, so the link's route wins over a parameter named page.
    start('DRIVER', { ...params, page: routeName });
  } else open({ kind: /^https?:|^\//i.test(url) ? 'web' : 'native', url, title });
}

export async function showLogin() {
  const { key } = await ask({
    kind: 'sheet',
    titleDict: { title: '请选择登录的司机', color: '#999999' },
    buttons: drivers
      .map(({ userName, phone, clientId }) => ({ name: `${userName} ${phone}`, key: clientId }))
      .reverse(),
    cancelDict: { name: '取消', key: '' },
  });
  const driver = drivers.find(({ clientId }) => clientId === key);
  // Cancelling gives a key that fits no driver, and the present session stays.
  if (!driver) return;
  // Stored before the event goes out, so that a listener reading the session finds the new driver.
  signIn(driver);
  emit('CRM_BIRDGE_EVENT', { name: 'RN_RELOAD_INFO' });
}

/** Starts the app anew with this module. */
export function restart(module: string) {
  // Assigning the search reloads the document and replaces the whole query: DRIVER leaves
  // ?module=DRIVER, without earlier parameters.
  location.search = `?${new URLSearchParams({ module })}`;
}

/** Tells why the service refused an operation and leads to the task that has to be done first. */
export async function additionAlert(refusal: unknown) {
  // Takes the refusal as JSON text or as an object. With message alone, the dialog shows that
  // message under the title 提示.
  const { alertTip, alertMessage, message, actionContent } =
    typeof refusal === 'string' ? JSON.parse(refusal) : refusal;
  const { key } = await ask({
    kind: 'alert',
    direction: 'row',
    titleDict: { title: alertTip ?? '提示' },
    msgDict: { msg: alertMessage ?? message ?? '请先完成附加任务' },
    buttons: [
      { name: '去处理', key: 'confirm', textColor: '#3072F6' },
      { name: '取消', key: 'cancel' },
    ],
  });
  // Without an address to go to, confirming merely closes the dialog.
  if (key === 'confirm' && actionContent) openPageWithUrl(actionContent);
}
