import { isEmpty } from '#/platform/functions';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import type { AnyPage } from '#/shell/sales/PageBase';
import { positionOrAlert } from '#/shell/sales/position';
import type { StoreInfoForm } from './StoreInfoForm';

/** Sends a store's information for a review, with where the salesperson is, and ends the page that it was edited on. */
export async function submitStoreInfo(page: AnyPage, form: StoreInfoForm, onStored?: () => void) {
  const place = await positionOrAlert();
  if (isEmpty(place.lat) || isEmpty(place.lon)) {
    nativeBridge.showToast('获取位置信息失败', 'error');
    return;
  }
  await form.submit(place);
  onStored?.();
  nativeBridge.showToast('提交成功', 'success');
  page.finishPage('ViewSubmitSuccess', { companyId: form.companyId });
}
