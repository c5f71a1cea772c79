import { callsOf } from '#/shell/sales/feature';
import type { PageBase } from '#/shell/sales/PageBase';
import { caseOperations } from './operations';
import type { ExchangeItem, Id } from './records';

const { cashierScanForAfs } = callsOf(caseOperations);

interface Payment {
  replenish_task_no?: string;
  amount?: Id;
  company_id?: Id;
}

/**
 * Shows the code with which the merchant pays what an exchange or a replenishment has cost him more. Once he has paid,
 * the page that says so takes the cashier's place. Tells whether the cashier could be opened; `onLeft` runs when he is
 * left without a payment.
 */
export async function collectPayment(
  page: PageBase,
  payment: Payment,
  result: { item: ExchangeItem; from?: string },
  onLeft?: () => void,
) {
  const { url } = await cashierScanForAfs(payment);
  if (!url) return false;
  const { navigation } = page.props;
  let isPaid = false;
  page.goPage('ViewOldWebview', {
    webUrl: url,
    hideOffset: true,
    callback: () => !isPaid && onLeft?.(),
    receiveMessage() {
      if (isPaid) return;
      isPaid = true;
      navigation.navigate(navigation.state.routeName);
      navigation.push('ViewApplySuccess', { ...result, type: 2 });
    },
  });
  return true;
}
