import { sharedVisitOperations } from '#/features/sales/fieldWork/visits/shared/operations';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import type { MerchantStore } from '../shared/MerchantStore';

const { addVisitPlan, dropVisitPlan } = callsOf(sharedVisitOperations);

/** Puts the merchant into the salesperson's visit plan or takes him out of it, and loads him anew. */
export async function planVisit(
  merchant: MerchantStore,
  isPlanned: boolean,
  reload: () => Promise<unknown> = merchant.fetchInfo,
) {
  const change = isPlanned ? addVisitPlan : dropVisitPlan;
  await change({ company_id: merchant.companyId });
  await nativeBridge.showToast(isPlanned ? '加入计划成功' : '移除计划成功', 'success');
  await reload();
}
