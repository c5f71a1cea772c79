import type { Coordinate } from '#/platform/host/contract';
import type { Id } from '#/platform/navigation';
import { isYes } from '#/platform/numbers';
import { windowHeight, windowWidth } from '#/platform/screen';
import { cameraFor } from '#/platform/ui/mapProjection';
import type { StoreListRecord } from '../shared/merchantCard/records';

/** The part of the screen that neither bars nor cards cover, and where a marker has room at the edge. */
const FREE = { width: windowWidth - 80, height: windowHeight - 360 };

/** How a map shows all these places at once. */
export const showingAll = (places: readonly Coordinate[]) => cameraFor(places, FREE);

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
