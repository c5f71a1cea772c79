import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import type { AnyPage } from '#/shell/sales/PageBase';
import { caseOperations } from './operations';

const { cashierScanForAfs } = callsOf(caseOperations);

interface Payment {
  replenish_task_no?: string;
  amount?: Id;
  company_id?: Id;
}

/** Opens the web page on which the merchant pays, over the page on screen. Tells whether he has. */
export const openCashier = async (page: AnyPage, webUrl: string) =>
  (await page.props.navigation.ask('ViewOldWebview', { webUrl })) !== undefined;

/** Has the merchant pay what an exchange or a replenishment has cost him more. Tells whether he has. */
export async function collectPayment(page: AnyPage, payment: Payment) {
  const { url } = await cashierScanForAfs(payment);
  return url ? openCashier(page, url) : false;
}
