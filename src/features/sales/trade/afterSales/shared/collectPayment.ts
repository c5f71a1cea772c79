import type { Id } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import type { AnyPage } from '#/shell/sales/PageBase';
import { caseOperations } from './operations';

const { cashierScanForAfs } = callsOf(caseOperations);

interface Payment {
  replenish_task_no?: string;
  amount?: Figure;
  company_id?: Id;
}

/** Opens the web page on which the merchant pays, over the page on screen. Tells whether he has. */
export async function openCashier(page: AnyPage, webUrl?: string) {
  if (webUrl) return (await page.props.navigation.ask('ViewOldWebview', { webUrl })) !== undefined;
  nativeBridge.showToast('暂时无法收款，请稍后重试');
  return false;
}

/** Has the merchant pay what an exchange or a replenishment has cost him more. Tells whether he has. */
export async function collectPayment(page: AnyPage, payment: Payment) {
  const { url } = await cashierScanForAfs(payment);
  return openCashier(page, url);
}
