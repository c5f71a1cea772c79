import { isEmpty } from '#/platform/functions';
import type { Figure } from '#/platform/numbers';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import type { AnyPage } from '#/shell/sales/PageBase';
import { caseOperations } from './operations';
import { type ExchangeItem, TO_COLLECT } from './records';

const { cashierScanForAfs, getAfsByReturnIds } = callsOf(caseOperations);

/** Names the amount among the parameters of the result, where no link of a service or of the host can. */
export const COLLECTED = Symbol('collected');

interface Payment {
  /** The exchange or the replenishment that it is for. */
  item: ExchangeItem;
  replenish_task_no?: string;
  amount: Figure;
  from?: string;
}

/** Opens the web page on which the merchant pays, over the page on screen. Tells whether that says that he has. */
export async function openCashier(page: AnyPage, webUrl?: string) {
  if (webUrl) return (await page.props.navigation.ask('ViewOldWebview', { webUrl })) !== undefined;
  nativeBridge.showToast('暂时无法收款，请稍后重试');
  return false;
}

/** Whether the service no longer waits for the merchant's payment. */
async function isCollected({ return_id, business_type }: ExchangeItem) {
  const [row] = await getAfsByReturnIds({ returnIds: [return_id], businessType: business_type });
  return !isEmpty(row?.crmStatus) && Number(row.crmStatus) !== TO_COLLECT;
}

/**
 * Has the merchant pay what an exchange or a replenishment has cost him more, and shows what came of it. A web page can
 * say anything, and the salesperson may hand over goods on it: only the service knows whether he has paid.
 */
export async function collectPayment(page: AnyPage, { item, replenish_task_no, amount, from }: Payment) {
  const { company_id } = item;
  const { navigation } = page.props;
  // Nothing is left to pay for who gets something back.
  if (!(Number(amount) < 0)) {
    // A form has made way for its case by now.
    const isOpen = navigation.isOpen();
    const { url } = await cashierScanForAfs({ replenish_task_no, amount, company_id });
    if (isOpen && !navigation.isFocused()) return;
    if (!(await openCashier(page, url))) return;
    if (!(await isCollected(item).catch(reportFault))) {
      const isBack = navigation.backTo('ViewReplenishDetail', { item });
      if (!isBack) navigation.push('ViewReplenishDetail', { item, from });
      return;
    }
  }
  navigation.push('ViewApplySuccess', { item, from, type: 2, [COLLECTED]: amount });
}
