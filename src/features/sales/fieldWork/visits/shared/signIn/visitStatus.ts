import type { MerchantStore } from '#/features/sales/merchants/merchantDetail/shared/MerchantStore';
import { emit } from '#/platform/events';

/** Shows everywhere that the visit to a merchant has begun or ended. */
export function tellVisitStatus(merchant: MerchantStore, status: number) {
  merchant.setVisitStatus(status);
  emit('visitStatus', { ret: 1 });
}

/**
 * For a step of a visit that failed: it counts as answered so if the merchant's status shows that it was taken. Its answer
 * got lost, or a second try was refused because the first one had arrived.
 */
export const ifTaken =
  <Answer>(merchant: MerchantStore, status: number, answer: Answer) =>
  async (failure: unknown) => {
    const config = await merchant.fetchConfig();
    if (Number(config?.visit_tool_org_configs?.visit_status) !== status) throw failure;
    return answer;
  };
