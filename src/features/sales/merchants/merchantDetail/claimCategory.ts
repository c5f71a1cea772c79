import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import type { PageMoves } from '#/shell/sales/withGoPage';
import { salesSpms } from '#/telemetry/sales/salesSpms';
import { confirm } from '#/ui/common/popups/confirm';
import { merchantDetailOperations } from './operations';
import type { MerchantStore } from './shared/MerchantStore';
import type { CategoryNeedBlock } from './shared/records';

const { claimCategory: claim } = callsOf(merchantDetailOperations);
const { categorySpreadAlert, categorySpreadError } = salesSpms.categorySpread;

/** Makes the salesperson responsible for what the merchant needs of a category, if he says so. */
export async function claimCategory(
  merchant: MerchantStore,
  { id: need_id }: CategoryNeedBlock,
  clickVirtual: PageMoves['clickVirtual'],
) {
  const isSure = await confirm('捡取此品类后，将不能手动移除，是否捡取？');
  const report = (click: number, fields: Record<string, unknown>) =>
    clickVirtual('ViewVirtualStore', click, fields);
  report(categorySpreadAlert, { button_name: isSure ? '确认' : '取消' });
  if (!isSure) return;
  try {
    await claim({ need_id, company_id: merchant.companyId });
  } catch (failure) {
    report(categorySpreadError, { feedback_content: (failure as { msg?: string }).msg ?? '' });
    return;
  }
  nativeBridge.showToast('捡取成功', 'success');
  await merchant.categorySpread.reload();
}
