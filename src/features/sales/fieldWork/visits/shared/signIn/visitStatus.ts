import type { MerchantStore } from '#/features/sales/merchants/merchantDetail/shared/MerchantStore';
import { emit } from '#/platform/events';
import { Unanswered } from '#/shell/common/sendOnce';

/** Shows everywhere that the visit to a merchant has begun or ended. */
export function tellVisitStatus(merchant: MerchantStore, status: number) {
  merchant.setVisitStatus(status);
  emit('visitStatus', { ret: 1 });
}

/** For a step of a visit whose answer got lost: it counts as answered so if the merchant's status shows that it was taken. */
export const ifTaken =
  <Answer>(merchant: MerchantStore, status: number, answer: Answer) =>
  async (failure: unknown) => {
    const config = failure instanceof Unanswered ? await merchant.fetchConfig() : undefined;
    if (Number(config?.visit_tool_org_configs?.visit_status) !== status) throw failure;
    return answer;
  };
