import type { PageParams } from '#/platform/navigation';
import { toastThen } from '#/shell/common/hostDialogs';
import { tellAsker } from '#/shell/common/pageNavigation';
import type { AnyPage } from '#/shell/sales/PageBase';

/** Says that an application has been sent. The case takes the place of its form and of the choices that led there. */
export const openFiledCase = (
  page: AnyPage,
  text: string,
  route: 'ViewReturnGoodsDetail' | 'ViewCompensateDetail',
  params: PageParams,
) =>
  toastThen(text, () => {
    tellAsker(page.props.navigation, true);
    page.finishPage(route, params);
  });
