import { tellStored } from '#/shell/common/sendOnce';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import type { AnyPage } from '#/shell/sales/PageBase';
import type { MerchantStore } from './MerchantStore';

/** Ends a form about a merchant once the service has taken it. The pages below then show him anew. */
export async function finishEdit(
  page: AnyPage,
  merchant: MerchantStore,
  sent: Promise<unknown>,
  done = '提交成功',
) {
  await sent;
  tellStored();
  // Unless a page further down shows him, nobody needs to know.
  if (merchant.name) merchant.fetchInfo();
  await nativeBridge.showToast(done, 'success');
  page.finishPage();
}
