/*
 * Turns an action sent by the server into something the app does: open a page, show a dialog or
 * popup, or make a call. jumpTo fills in missing fields and looks up the handler in a table by the
 * action's type. The handlers then pass the content to the host bridge, the driver navigator or a
 * popup.
 */
import type { AlertOptions } from '#/app/shell/hostDialogs';
import { isValidLink } from '#/app/shell/text';
import type { PopupHandle } from '#/common-components/popups';
import { isEmpty } from '#/platform/functions';
import { parseAppLink } from '#/platform/links';
import { nativeBridge } from './nativeBridge';
import { navigatorRegistry } from './navigatorRegistry';
import { showQRCodeModal } from './popups/showQRCodeModal';
import { showSecretPhoneModal } from './popups/showSecretPhoneModal';
import { routeOr404 } from './routeNames';

/** What the server has a tap do. */
export interface ServerAction {
  action_type?: string;
  // biome-ignore lint/suspicious/noExplicitAny: each kind of action has a content of its own
  action_content?: any;
  /**
   * Taken by the "nav" kind alone.
   */
  callback?: () => void;
  /** Sends even an in-app link to the host. */
  useNativeRouter?: boolean;
}

/**
 * Handlers get every field, because jumpTo puts defaults in place of missing ones.
 */
type Kind = (action: Required<ServerAction>) => void;

/**
 * Keys must be lower case, since jumpTo lowers the type before the lookup: "Toast" and "TOAST"
 * both reach toast.
 */
const kinds: Record<string, Kind> = {
  page({ action_content: link, useNativeRouter }) {
    if (isEmpty(link)) return;
    if (useNativeRouter || !/^kzapp:\/\/driver/i.test(link)) {
      nativeBridge.openPageWithUrl(link);
      return;
    }
    const { routeName, params } = parseAppLink(link);
    navigatorRegistry.goPage(routeOr404(routeName), params);
  },
  web({ action_content: link }) {
    if (isValidLink(link)) nativeBridge.openPageWithUrl(link);
  },
  toast: ({ action_content: text }) => nativeBridge.showToast(text),
  alert: ({ action_content: content }) =>
    nativeBridge.alert(typeof content === 'string' ? { msg: content } : (content as AlertOptions)),
  nav: ({ callback }) => callback(),
  tel: ({ action_content: number }) => nativeBridge.callPhone(number),
  call: ({ action_content: call }) => showSecretPhoneModal(call),
  qrcode({ action_content: code }) {
    if (isEmpty(code)) return;
    let popup: PopupHandle | null = null;
    const receive = (handle: PopupHandle | null) => {
      popup = handle;
    };
    // The close callback reads popup when it is called, not now, so it finds the handle that
    // receive has stored by then. Before that it does nothing.
    showQRCodeModal(() => popup?.onClose(), receive, code);
  },
};

/** Carries out a server-driven action; an unknown kind does nothing. */
export function jumpTo(action: ServerAction) {
  // Defaults replace undefined but not null, so the lookup below still guards against a null type.
  const { action_type = '', action_content = '', callback = () => {}, useNativeRouter = false } = action;
  kinds[action_type?.toLowerCase()]?.({ action_type, action_content, callback, useNativeRouter });
}
