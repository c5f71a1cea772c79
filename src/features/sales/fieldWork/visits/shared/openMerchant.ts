import type { MerchantStore } from '#/features/sales/merchants/merchantDetail/shared/MerchantStore';
import { isEmpty } from '#/platform/functions';
import type { Place } from './records';

/** Of a merchant today. */
export const VisitStatus = {
  unavailable: 0,
  open: 1,
  running: 2,
  done: 3,
  /** Another merchant is being visited. */
  elsewhere: 4,
} as const;

/** What a visit needs to know of its merchant, whichever version of his page has loaded him. */
export function openMerchant(merchant: MerchantStore) {
  const { companyId, name, isPublic, distanceInfo, visitSettings } = merchant;
  const { lat, lon } = distanceInfo;
  const position: Place | undefined = isEmpty(lat) || isEmpty(lon) ? undefined : { lat, lon };
  const { visit_status } = visitSettings;
  return {
    id: companyId,
    name,
    /** He may have no name. */
    isLoaded: merchant.detail.isKnown || merchant.record.isKnown,
    /** Where he is; nothing when nobody has stored that, or he isn't loaded yet. */
    position,
    isPublic,
    visitStatus: isEmpty(visit_status) ? VisitStatus.open : Number(visit_status),
  };
}
