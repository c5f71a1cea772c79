import { isEmpty } from '#/platform/functions';
import { parseQuery } from '#/platform/links';
import type { Given, PageParams } from '#/platform/navigation';
import { storage } from '#/platform/storage';
import { type Mover, goPage as push } from '#/shell/common/pageNavigation';
import { type EntryModule, entryModule } from './environment';
import { nativeBridge } from './nativeBridge';
import { type KnownRoutes, type RouteName, routeNames } from './routeNames';
import { sessionInfo } from './session';

/** Where the merchant detail pages keep which of the two the salesperson opened last. */
export const DETAIL_ROUTE_KEY = 'StoreDetailRoute';

/** The version of the merchant detail that the salesperson works with. */
export async function storeDetailRoute(routeName: string) {
  const last = await storage.load<string>({ key: DETAIL_ROUTE_KEY }).catch(() => '');
  const version = sessionInfo.app.manageModel.page_conf?.company_detail_version;
  const byVersion = version === 'v1' ? 'StoreDetail' : 'ViewNewStoreDetail';
  return routeNames.or404(last || (isEmpty(version) ? routeName : byVersion));
}

export async function goToStoreDetail(navigation: Mover, routeName: string, params?: PageParams) {
  push(navigation, await storeDetailRoute(routeName), params);
}

export function goPage<Name extends RouteName>(
  navigation: Mover,
  routeName: Name,
  ...[params]: Given<KnownRoutes[Name]>
) {
  if (routeName === 'StoreDetail') goToStoreDetail(navigation, routeName, params);
  else if (routeName) push(navigation, routeNames.or404(routeName), params);
}

/**
 * What opens a page that the app may not have yet: nothing while it hasn't, so that whoever offers the way leaves it out.
 */
export const waysWith =
  (open: (routeName: RouteName, params?: PageParams) => void) => (routeName: string, params?: PageParams) =>
    routeNames.has(routeName) ? () => open(routeName, params) : undefined;

/** Takes "module/route?key=value&…" apart. Values stay as they stand. A route that the app lacks opens as a 404 page. */
export function parseServerLink(link = '') {
  const [path, query = ''] = link.split('?');
  const [module = '', routeName = ''] = path.split('/');
  return { module, routeName: routeName as RouteName, params: query ? parseQuery(query) : {} };
}

export interface ServerLink {
  click_url?: string;
  click_params?: PageParams;
}

/** Follows a link of the server; tells whether there was one. */
export function serverNavigate(
  navigation: Mover,
  { click_url, click_params }: ServerLink,
  current: EntryModule = 'V-IRE',
) {
  if (!click_url) return false;
  const { module, routeName, params } = parseServerLink(click_url);
  const all = { ...click_params, ...params };
  if (entryModule(module) !== current) nativeBridge.jumpToModule(module, routeName, all);
  else if (routeNames.has(routeName)) goPage(navigation, routeName, all);
  return true;
}
