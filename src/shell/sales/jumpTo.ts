import { isEmpty } from '#/platform/functions';
import type { PageParams } from '#/platform/navigation';
import type { AlertOptions } from '#/shell/common/hostDialogs';
import { type Contact, showContactPopup } from './contactPopup';
import { nativeBridge } from './nativeBridge';
import { parseServerLink } from './openPage';
import { type RouteName, routeNames } from './routeNames';

interface Destination {
  lat?: number | string;
  lon?: number | string;
  address?: string;
}

/** What the server wants done when something that it made is pressed. */
export interface JumpAction {
  jump_type?: string;
  /** A link, a text, an alert, a destination or contacts, as the type needs. */
  jump_content?: string | AlertOptions | Destination | Contact[];
  params?: PageParams;
  /** Set by the page, for "Tel". */
  callBackMap?: { onCall?: (contact: Contact) => void; onClose?: () => void };
}

type Open = (routeName: RouteName, params?: PageParams) => void;

function openLink(link: string, params: PageParams | undefined, goPage: Open) {
  const { module, routeName, params: own } = parseServerLink(link);
  if (!routeNames.has(routeName)) return;
  const all = { ...params, ...own };
  if (module === 'V-IRE' || module === 'KZDetail') goPage(routeName, all);
  else nativeBridge.jumpToModule(module, routeName, all);
}

/** Carries out an action of the server; an unknown type does nothing. */
export function jumpTo({ jump_type, jump_content = '', params, callBackMap }: JumpAction, goPage: Open) {
  switch (jump_type) {
    case 'Page':
      openLink(jump_content as string, params, goPage);
      break;
    case 'Web':
      goPage('RNWebView', { webUrl: jump_content, ...params });
      break;
    case 'Toast':
      nativeBridge.showToast(jump_content as string);
      break;
    case 'Alert':
      nativeBridge.alert(
        typeof jump_content === 'string' ? { msg: jump_content } : (jump_content as AlertOptions),
      );
      break;
    case 'Nav': {
      const { lat, lon, address = '' } = jump_content as Destination;
      if (!isEmpty(lat) && !isEmpty(lon)) nativeBridge.callMap(String(lat), String(lon), address);
      break;
    }
    case 'Tel':
      showContactPopup({ data: jump_content as Contact[], ...callBackMap });
  }
}
