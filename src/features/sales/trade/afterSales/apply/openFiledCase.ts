import type { PageParams } from '#/platform/navigation';
import { toastThen } from '#/shell/common/hostDialogs';
import type { AnyPage } from '#/shell/sales/PageBase';

/** Says that an application has been sent, and shows the case, unless the salesperson has gone on meanwhile. */
export const openFiledCase = (
  { props: { navigation } }: AnyPage,
  text: string,
  route: 'ViewReturnGoodsDetail' | 'ViewCompensateDetail',
  params: PageParams,
) =>
  toastThen(text, () => {
    if (navigation.isFocused()) navigation.navigate(route, params);
  });
