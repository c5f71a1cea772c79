/*
 * Types the three service calls of the venue: each takes a merchant's company_id, and the detail
 * of a pack an activity_id as well.
 */
import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { MemberPack, PackDetail, Venue } from './records';

interface OfMerchant {
  company_id: Id;
}

export const venueOperations = {
  getPoster: operation<Venue, OfMerchant>(),
  getVipCouponList: operation<MemberPack[], OfMerchant>(),
  getVipCouponDetail: operation<PackDetail, OfMerchant & { activity_id: Id }>(),
};
