import type { MerchantStore } from '#/features/sales/merchants/merchantDetail/shared/MerchantStore';
import { emit } from '#/platform/events';

/** Shows everywhere that the visit to a merchant has begun or ended. */
export function tellVisitStatus(merchant: MerchantStore, status: number) {
  merchant.setVisitStatus(status);
  emit('visitStatus', { ret: 1 });
}

/**
 * Looks whether a step of a visit has arrived, though its answer may have got lost: the merchant's status tells. Rejects
 * when he can't be loaded: nobody knows then.
 */
export const hasStatus = (merchant: MerchantStore, status: number) => async () => {
  const config = await merchant.fetchConfig();
  if (!config) throw Object.assign(new Error('The merchant could not be loaded'), { logged: true });
  return Number(config.visit_tool_org_configs?.visit_status) === status;
};
