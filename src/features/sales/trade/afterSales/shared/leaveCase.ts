import type { Id } from '#/platform/navigation';
import type { AnyPage } from '#/shell/sales/PageBase';
import type { RouteName } from '#/shell/sales/routeNames';

/** Lists of cases, by the names that pages hand to the next one. */
const lists: Record<string, RouteName | undefined> = {
  afterSaleTask: 'ViewAfterSaleTaskList',
  ManagerTaskList: 'ViewManagerTaskList',
  ViewServiceList: 'ViewServiceList',
};

/** Goes back to where the salesperson came from, or to the orders of the merchant whose page is open; else one page. */
export function leaveCase(page: AnyPage, companyId?: Id) {
  const { navigation } = page.props;
  const from = page.params?.from;
  const list = lists[from];
  if (list && navigation.backTo(list)) return;
  if (from === 'taskCenter' && navigation.backTo('ViewTaskComplete', { companyId })) return;
  if (navigation.backTo('ViewOrderList', { companyId })) return;
  if (navigation.backTo('ViewNewStoreDetail', { companyId })) navigation.push('ViewOrderList', { companyId });
  else page.goBack();
}
