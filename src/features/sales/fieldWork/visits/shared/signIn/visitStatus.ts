import type { MerchantStore } from '#/features/sales/merchants/merchantDetail/shared/MerchantStore';
import { emit } from '#/platform/events';

/** Shows everywhere that the visit to a merchant has begun or ended. */
export function tellVisitStatus(merchant: MerchantStore, status: number) {
  merchant.setVisitStatus(status);
  emit('visitStatus', { ret: 1 });
}

/**
 * What the service answers to a step of a visit. On a bad network the step may have arrived though its answer hasn't,
 * and is refused from then on. So after a failure the merchant's status tells whether it `isTaken`.
 */
export async function answerToStep<Answer>(
  answer: Promise<Answer>,
  merchant: MerchantStore,
  isTaken: { status: number; answer: Answer },
) {
  try {
    return await answer;
  } catch (failure) {
    const config = await merchant.fetchConfig();
    if (Number(config?.visit_tool_org_configs?.visit_status) !== isTaken.status) throw failure;
    return isTaken.answer;
  }
}
