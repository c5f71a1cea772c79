import type { PageParams } from '#/platform/navigation';
import { tellAsker } from '#/shell/common/pageNavigation';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import type { AnyPage } from '#/shell/sales/PageBase';

/** Says that an application has been sent. The case takes the place of its form and of the choices that led there. */
export async function openFiledCase(
  page: AnyPage,
  text: string,
  route: 'ViewReturnGoodsDetail' | 'ViewCompensateDetail',
  params: PageParams,
) {
  tellAsker(page.props.navigation, true);
  await nativeBridge.showToast(text, 'success');
  page.finishPage(route, params);
}
