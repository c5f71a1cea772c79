import type { MerchantStore } from '#/features/sales/merchants/merchantDetail/shared/MerchantStore';
import { same } from '#/platform/functions';
import { navigatorRegistry } from '#/shell/sales/navigatorRegistry';

const forms = ['ViewVisitHome', 'ViewSignedVisitHome'];
/** Where a visit in two steps begins and ends. */
const merchantPages = ['StoreDetail', 'ViewNewStoreDetail'];

/** Whether the page that this one has just come over is the one on which the merchant is visited. */
export function isVisitShown({ companyId, isVisitedInSteps }: MerchantStore, ownKey: string) {
  const shown = navigatorRegistry
    .navigatorStacks()
    .map(({ state }) => navigatorRegistry.bottomLevelRoute(state))
    .map(level => level?.routes[level.index])
    .findLast(route => route && route.key !== ownKey);
  const pages = isVisitedInSteps ? [...forms, ...merchantPages] : forms;
  return shown !== undefined && pages.includes(shown.routeName) && same(shown.params?.companyId, companyId);
}
