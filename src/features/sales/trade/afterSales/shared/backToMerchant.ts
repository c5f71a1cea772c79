import { navigatorRegistry } from '#/shell/sales/navigatorRegistry';
import type { AnyPage } from '#/shell/sales/PageBase';
import type { Id } from './records';

/** Goes back to the orders of the merchant whose page the salesperson came from. Tells whether he came from one. */
export function backToMerchant({ props: { navigation } }: AnyPage, companyId?: Id) {
  const isOpen = (route: string) => navigatorRegistry.havePage(navigatorRegistry.visibleRoutes(), route);
  if (!isOpen('ViewNewStoreDetail')) return false;
  if (!isOpen('ViewOrderList')) navigation.navigate('ViewNewStoreDetail');
  navigation.navigate('ViewOrderList', { companyId });
  return true;
}
