import { screenChanged } from '#/platform/presses';
import { shareToWeChat, WXSceneSession } from '#/shell/common/share/shareImg';
import { SHOP } from '#/shell/sales/environment';

interface ShopCard {
  title: string;
  /** The address of its picture. */
  image: string;
  /** The page of the shop's mini-program that it opens. */
  path: string;
}

/** Sends a card of the shop's mini-program to a WeChat chat. */
export function sendShopCard(card: ShopCard) {
  const program = { shareType: 5, miniprogramType: 0, userName: SHOP.miniProgram, url: SHOP.url } as const;
  shareToWeChat({ ...program, ...card }, WXSceneSession);
  // WeChat is about to cover the page.
  screenChanged();
}
