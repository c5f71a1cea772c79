import type { Id } from '#/platform/navigation';
import { isYes } from '#/platform/numbers';
import type { StoreListRecord } from '../shared/merchantCard/records';

export const mapLimits = { zoom: 15, minZoom: 12, maxZoom: 21 };

/** What the analytics hear of a pressed merchant. */
export const aboutMerchant = ({ comp_type, company_info = {} }: StoreListRecord) => ({
  comp_type,
  comp_id: company_info.company_id,
  is_added: isYes(company_info.is_visit_plan) ? 1 : 0,
});

/** The pressed merchant as he is now: meanwhile the map may have been loaded anew. */
export const pressedOf = (merchants: readonly StoreListRecord[], id: Id | undefined) =>
  id === undefined ? undefined : merchants.find(({ company_info }) => company_info?.company_id === id);
