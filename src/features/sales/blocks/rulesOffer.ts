import type { PageNavigation } from '#/platform/navigation';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { colors } from '#/ui/common/theme/colors';

/** How the user stands to rules: he is to be asked, has read them, or didn't want to. */
export const rules = { ASK: 1, READ: 2, DECLINED: 3 };

/**
 * Asks on a page, once while it is open, whether the user wants to read rules that are new to him. Gives what he has
 * answered, nothing when he wasn't asked or leaves that open.
 */
export function rulesOffer(page: Pick<PageNavigation, 'isFocused'>) {
  let hasAsked = false;
  return async (status: string | number | undefined, text: string | undefined) => {
    if (Number(status) !== rules.ASK || hasAsked || !page.isFocused()) return undefined;
    hasAsked = true;
    const key = await nativeBridge.alert({
      title: '温馨提示',
      msg: text,
      buttons: [
        { name: '查看', key: 'confirm', textColor: colors.blue },
        { name: '取消', key: 'cancel' },
      ],
    });
    return key && (key === 'confirm' ? rules.READ : rules.DECLINED);
  };
}
