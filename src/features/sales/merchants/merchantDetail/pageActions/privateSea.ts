import { isYes } from '#/platform/numbers';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { sessionInfo } from '#/shell/sales/session';
import { confirm } from '#/ui/common/popups/confirm';
import type { MerchantStore } from '../shared/MerchantStore';
import type { MerchantPage } from './MerchantPage';

/** Makes a merchant of nobody one of the salesperson's own. */
export async function addToPrivateSea(merchant: MerchantStore) {
  if (!(await confirm('确定要添加私海？'))) return;
  if (isYes(sessionInfo.app.manageModel.pick_company)) await merchant.addMyStore();
  else nativeBridge.showToast('您无权添加此商户到私海');
}

/** A merchant who has just left somebody can't simply be taken. */
export async function offerClaim({ open }: MerchantPage) {
  const question = '掉落保护商户无法直接认领，点击去完成查看认领流程';
  if (await confirm(question, { yes: '去完成' })) open('ViewDropProtectClaim');
}

export async function removeFromPrivateSea(merchant: MerchantStore) {
  if (await confirm('确定要移出私海？')) await merchant.removeMyStore();
}
