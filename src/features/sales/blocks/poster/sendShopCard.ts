import { host } from '#/platform/host';
import { reportFault } from '#/shell/common/reportFault';
import { WXSceneSession } from '#/shell/common/share/shareImg';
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
  host.share.shareWeChat({ ...program, ...card }, WXSceneSession).catch(reportFault);
}
