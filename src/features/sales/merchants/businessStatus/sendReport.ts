import { nativeBridge } from '#/shell/sales/nativeBridge';
import type { AnyPage } from '#/shell/sales/PageBase';
import type { MerchantStore } from '../merchantDetail/shared/MerchantStore';

/** Sends what a form says about a merchant's status. The page before it then shows the merchant and the report anew. */
export async function sendReport(page: AnyPage, merchant: MerchantStore, sent: Promise<unknown>) {
  await sent;
  // Unless a page further down shows him, nobody needs to know.
  if (merchant.name) merchant.fetchInfo();
  await nativeBridge.showToast('提交成功', 'success');
  page.finishPage();
}
