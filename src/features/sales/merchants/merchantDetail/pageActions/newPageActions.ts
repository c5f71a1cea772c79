import type { PageParams } from '#/platform/navigation';
import { isYes } from '#/platform/numbers';
import { assignToSalesperson } from './assignment';
import { askFestivalState } from './festival';
import type { MerchantPage } from './MerchantPage';
import { openMall } from './mall';
import { addToPrivateSea, offerClaim, removeFromPrivateSea } from './privateSea';
import { openGoodsDemands, openSteward } from './sidePages';
import { planVisit } from './visitPlan';

export type PageActions = Record<string, ((params: PageParams) => unknown) | undefined>;

/** What the new page does itself, by the names that the service and the cards have for it. */
export function newPageActions(page: MerchantPage): PageActions {
  const { merchant, open } = page;
  const isProtected = () => Boolean(Number(merchant.storeInfo.base_info?.drop_protect?.is_show_tag));
  return {
    company_mall: () => openMall(merchant, ({ url, title }) => open('RNWebView', { title, webUrl: url })),
    add_private: () => (isProtected() ? offerClaim(page) : addToPrivateSea(merchant)),
    remove_private: () => removeFromPrivateSea(merchant),
    add_visit_plan: () => planVisit(merchant, true),
    remove_visit_plan: () => planVisit(merchant, false),
    festival_info: () => askFestivalState(merchant),
    ViewRiderAssign: () => openSteward(page),
    DemandCommodityNew: () => openGoodsDemands(page, 'ViewNewStoreDetail'),
    SaleList: ({ isNeedAssign }) => assignToSalesperson(page, isYes(isNeedAssign)),
  };
}
