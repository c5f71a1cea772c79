import { callsOf } from '#/shell/sales/feature';
import type { PageBase } from '#/shell/sales/PageBase';
import { caseOperations } from './operations';
import type { Id } from './records';

const { cashierScanForAfs } = callsOf(caseOperations);

interface Payment {
  replenish_task_no?: string;
  amount?: Id;
  company_id?: Id;
}

interface Steps {
  /** Runs when the merchant has paid and the page shows again. */
  onPaid: () => void;
  /** Runs when the cashier is left without a payment. */
  onLeft?: () => void;
}

/**
 * Opens the cashier over the page, where the merchant pays what an exchange or a replenishment has cost him more. Tells
 * whether there is one.
 */
export async function collectPayment(page: PageBase, payment: Payment, { onPaid, onLeft }: Steps) {
  const { url } = await cashierScanForAfs(payment);
  if (!url) return false;
  const { navigation } = page.props;
  let isPaid = false;
  page.goPage('ViewOldWebview', {
    webUrl: url,
    hideOffset: true,
    callback: () => !isPaid && onLeft?.(),
    receiveMessage() {
      // A cashier may say it more than once.
      if (isPaid) return;
      isPaid = true;
      navigation.navigate(navigation.state.routeName);
      onPaid();
    },
  });
  return true;
}
