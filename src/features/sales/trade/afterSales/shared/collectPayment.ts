import { callsOf } from '#/shell/sales/feature';
import type { AnyPage } from '#/shell/sales/PageBase';
import type { RouteName } from '#/shell/sales/routeNames';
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

/** Opens the web page over the page on which the merchant pays. */
export function openCashier(page: AnyPage, webUrl: string, { onPaid, onLeft }: Steps) {
  const { navigation } = page.props;
  let isPaid = false;
  page.goPage('ViewOldWebview', {
    webUrl,
    callback: () => !isPaid && onLeft?.(),
    receiveMessage() {
      // A cashier may say it more than once.
      if (isPaid) return;
      isPaid = true;
      navigation.navigate(navigation.state.routeName as RouteName);
      onPaid();
    },
  });
}

/** Has the merchant pay what an exchange or a replenishment has cost him more. Tells whether he can. */
export async function collectPayment(page: AnyPage, payment: Payment, steps: Steps) {
  const { url } = await cashierScanForAfs(payment);
  if (url) openCashier(page, url, steps);
  return Boolean(url);
}
