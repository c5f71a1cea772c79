import type { AnyPage } from '#/shell/sales/PageBase';
import { backToMerchant } from '../shared/backToMerchant';
import type { Id } from '../shared/records';

/** Goes back to where the salesperson looks after cases, past the forms that may lie between. */
export function leaveCase(page: AnyPage, companyId?: Id) {
  const { navigation } = page.props;
  const from = page.params?.from;
  if (from === 'taskCenter') navigation.navigate('ViewTaskComplete', { companyId, taskId: '' });
  else if (from === 'afterSaleTask') navigation.navigate('ViewAfterSaleTaskList');
  else if (!backToMerchant(page, companyId)) page.goBack();
}
