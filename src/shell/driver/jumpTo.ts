import { on } from '#/platform/events';
import { isEmpty } from '#/platform/functions';
import { parseAppLink } from '#/platform/links';
import type { AlertOptions } from '#/shell/common/hostDialogs';
import { GUARD_MS } from '#/shell/common/pageNavigation';
import { isValidLink } from '#/shell/common/text';
import { nativeBridge } from './nativeBridge';
import { navigatorRegistry } from './navigatorRegistry';
import { showQRCodeModal } from './popups/showQRCodeModal';
import { showSecretPhoneModal } from './popups/showSecretPhoneModal';
import { routeNames } from './routeNames';
import type { ServerActionFields } from './widgets/serverRecords';

/** What the server has a tap do: one of its records as it stands, or an action of the page's own. */
export interface ServerAction extends ServerActionFields {
  callback?: () => void;
  /** Sends even an in-app link to the host. */
  useNativeRouter?: boolean;
}

type Kind = (content: ServerActionFields['actionContent'], action: ServerAction) => void;

const justOpened = new Set<string>();
on('NATIVE_CONTAINER_APPEAR', () => justOpened.clear());

/** So long a cheap phone may take until what its host opens covers the page. */
const HOST_OPENS_MS = 3000;

/**
 * Several presses open a link once. The guard of `goPage` and `goBack` would be too strict here: it would also hold
 * back the step that follows.
 */
function openOnce(link: string, open: (link: string) => void, milliseconds: number) {
  if (justOpened.has(link)) return;
  justOpened.add(link);
  setTimeout(() => justOpened.delete(link), milliseconds);
  open(link);
}
const openByHost = (link: string) => openOnce(link, nativeBridge.openPageWithUrl, HOST_OPENS_MS);

/** Whether a link leads to a page of this app, not of the host or the web. */
const isInApp = (link: unknown) => /^kzapp:\/\/driver/i.test(String(link));

function openInApp(link: string) {
  const { routeName, params } = parseAppLink(link);
  navigatorRegistry.goPage(routeNames.or404(routeName), params);
}

const kinds: Record<string, Kind> = {
  page(link, { useNativeRouter }) {
    if (isEmpty(link)) return;
    if (!useNativeRouter && isInApp(link)) openOnce(link, openInApp, GUARD_MS);
    else openByHost(link);
  },
  web(link) {
    if (isValidLink(link)) openByHost(link);
  },
  toast: text => nativeBridge.showToast(text),
  alert: (content: string | AlertOptions) =>
    nativeBridge.alert(typeof content === 'string' ? { msg: content } : content),
  nav: (_, { callback }) => callback?.(),
  tel: number => nativeBridge.callPhone(number),
  call: showSecretPhoneModal,
  qrcode(code) {
    if (!isEmpty(code)) showQRCodeModal(code);
  },
};

/** Carries out a server-driven action; an unknown kind does nothing, nor does an answer without one. */
export function jumpTo(action: ServerAction = {}) {
  const type = action.action_type || action.actionType || '';
  const content = action.action_content || action.actionContent || '';
  kinds[type.toLowerCase()]?.(content, action);
}

/**
 * The same for a page that is done, and closes. What opens in the app opens over it first; a page of the host would be
 * closed in its place, so that opens afterwards.
 */
export function jumpAndLeave(action: ServerAction = {}, leave: () => void) {
  const opensOver = isInApp(action.action_content || action.actionContent);
  if (opensOver) jumpTo(action);
  leave();
  if (!opensOver) jumpTo(action);
}
