import { emit } from '#/platform/events';
import type { PageNavigation, PageParams } from '#/platform/navigation';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { goPage, parseServerLink, serverNavigate } from '#/shell/sales/openPage';
import { routeNames } from '#/shell/sales/routeNames';
import { openHistory } from '../dayHistory/openHistory';

/** What a press on a card of the service does: "page", "tab", "web" or "alert", in small letters or capitals. */
export interface CardJump {
  jump_type?: string;
  jump_content?: string;
  /** What the service tells beside it. */
  jump_params?: PageParams;
}

interface JumpOptions {
  /** For the page that opens. Those of the link go before others of the same name. */
  params?: PageParams;
  /** Also follows links to the home tabs. */
  tabs?: boolean;
}

function openTab(navigation: PageNavigation, link: string) {
  const { routeName, params } = parseServerLink(link);
  if (!routeNames.has(routeName)) return;
  navigation.navigate(routeName, params);
  emit('PersonCenterScrollYOffSet', { cardName: params.personCenterCardName });
}

/** Does what a card wants done; an unknown type does nothing. */
export function runJump(
  navigation: PageNavigation,
  { jump_type, jump_content: content = '' }: CardJump,
  { params, tabs }: JumpOptions = {},
) {
  switch (String(jump_type).toLowerCase()) {
    case 'page': {
      const { routeName, params: own } = parseServerLink(content);
      if (routeName === 'StoreHistory' || routeName === 'VisitHistory') {
        const { data_type: dataType = own.dataType, pool_type: poolType = own.poolType } = own;
        openHistory(navigation, routeName, { dataType, poolType: poolType || 0 });
      } else serverNavigate(navigation, { click_url: content, click_params: params });
      break;
    }
    case 'tab':
      if (tabs) openTab(navigation, content);
      break;
    case 'alert':
      nativeBridge.showToast(content);
      break;
    case 'web':
      if (content) goPage(navigation, 'RNWebView', { webUrl: content, hideHeader: true });
  }
}
