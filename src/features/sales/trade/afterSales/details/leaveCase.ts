import type { PageBase } from '#/shell/sales/PageBase';
import { backToMerchant } from '../shared/backToMerchant';
import type { Id } from '../shared/records';

/** Goes back to where the salesperson looks after cases, past the forms that may lie between. */
export function leaveCase(page: PageBase, companyId?: Id) {
  const { navigation } = page.props;
  const from = page.getParam('from');
  if (from === 'taskCenter')
    navigation.navigate('ViewTaskComplete', { companyId, taskId: '', taskTitle: '' });
  else if (from === 'afterSaleTask') navigation.navigate('ViewAfterSaleTaskList');
  else if (!backToMerchant(page, companyId)) page.goBack();
}
