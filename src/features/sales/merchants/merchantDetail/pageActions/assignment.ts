import { assignMerchants } from '#/features/sales/blocks/salespeople/assignment';
import { isYes } from '#/platform/numbers';
import { sessionInfo } from '#/shell/sales/session';
import { confirm } from '#/ui/common/popups/confirm';
import type { MerchantPage } from './MerchantPage';

/** Lets a manager hand a merchant of nobody to a salesperson, or only what the merchant needs. */
export async function assignToSalesperson({ merchant, askPage, load }: MerchantPage, isNeed = false) {
  const { companyId, isPublic } = merchant;
  if (!isYes(sessionInfo.app.manageModel.tools?.public_assign) || !isPublic) return;
  if (!(await confirm('确定分配此门店？'))) return;
  if (await assignMerchants(askPage, { companyIds: [companyId], isNeed })) load();
}
