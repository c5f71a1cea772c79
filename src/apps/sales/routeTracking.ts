import { Platform } from 'react-native';
import { host } from '#/platform/host';
import type { NavigationState, PageParams, Route } from '#/platform/navigation';
import { shared } from '#/platform/shared';
import { appTracer } from '#/shell/common/appTracer';
import { HideLoading } from '#/shell/common/hostDialogs';
import { followBackKey } from '#/shell/common/navigatorRegistry';
import { routeState } from '#/shell/common/routeState';
import { CRM_MOBILE, ENV_NAME } from '#/shell/sales/environment';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { navigatorRegistry } from '#/shell/sales/navigatorRegistry';
import { recentPosition } from '#/shell/sales/position';
import { sessionInfo } from '#/shell/sales/session';
import { pageTransform } from '#/telemetry/pageNames';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { asOnPage, click, page, salesApp } from '#/telemetry/sales/tracerEvents';
import { salesTracer } from '#/telemetry/tracer';
import { customBackPage } from './gestures';
import { tabSets } from './tabSets';

const APP_ID = 2;
const onAndroid = Platform.OS === 'android';

/** Starts the tracer for the signed-in salesperson. */
async function tracerInit() {
  try {
    const net = await host.device.networkType();
    const mno = await host.device.carrier();
    // Who has signed in may only be known by now.
    const { app } = sessionInfo;
    salesTracer.init(
      { env: ENV_NAME, routeMap: salesApp().routeMap, routeUrlPrefix: `${CRM_MOBILE}/`, showLog: true },
      {
        uid: app.sales_id,
        passport_id: 0,
        open_id: '',
        device_id: host.device.uniqueId,
        sn: '',
        app_version: host.device.appVersion,
        net,
        mno,
        city_id: app.city_id,
        area_id: 0,
        app_id: APP_ID,
        os_version: host.device.systemVersion,
      },
      async () => {
        const { lat, lon } = await recentPosition();
        return { latitude: lat, longitude: lon };
      },
    );
  } catch (failure) {
    console.log(failure);
  }
}

export const salesReports = appTracer(salesTracer, tracerInit);

/** Prepares the app for the first page that the host, or another module, names. */
export function routeInit(params: PageParams) {
  HideLoading();
  if (onAndroid) nativeBridge.setPreventBack(true);
  else nativeBridge.supportPan(true);
  shared.routeCurr = params.page;
}

const isVisitTab = (name: string) => name === 'ViewTomorrowVisit' || name === 'ViewTodayVisit';

/** Tells the host what the phone's back key and gesture may do on this page. */
function setBackRules(level: NavigationState, before: string | undefined) {
  nativeBridge.setPreventBack(true);
  const name = level.routes[level.index]?.routeName ?? '';
  if (customBackPage.includes(name)) nativeBridge.supportPan(false);
  else if (before) nativeBridge.supportPan(true);
  followBackKey(level);
}

function tellMainScreen(isMain: boolean) {
  if (onAndroid) nativeBridge.isMainActivity(isMain);
  else nativeBridge.supportPan(isMain);
}

const stayTimeTabs = ['HomePage', 'HomePageNew', 'Mine'];
let changedAt: number | undefined;

function reportStay(name: string | undefined) {
  if (!name || !stayTimeTabs.includes(name) || !changedAt) return;
  const seconds = Number(((Date.now() - changedAt) / 1000).toFixed(1));
  salesReports.report(() => page(name.toLowerCase(), { crm_stay_duration: seconds }));
}

/** By now the page may have said what its views tell, and under which name. */
function reportView(route: Route) {
  const { pageTracer, companyId, company_id } = route.params ?? {};
  const merchant = companyId ?? company_id;
  const { sales_id, role_code } = sessionInfo.app;
  page(pageTransform(route)?.toLowerCase() ?? '', {
    sale_id: sales_id,
    crm_role: role_code,
    ...(pageTracer ?? (merchant === undefined ? {} : { comp_id: merchant })),
  });
}

/** Follows every page switch. */
export function routeListener(previous: NavigationState | undefined, next: NavigationState | undefined) {
  const level = navigatorRegistry.bottomLevelRoute(next);
  const route = level?.routes[level.index];
  if (!next || !level || !route) return;
  const left = navigatorRegistry.bottomLevelRoute(previous);
  const before = left?.routes[left.index]?.routeName;
  reportStay(before);
  changedAt = Date.now();
  routeState.routeInfo = level;
  shared.routeCurr = route;
  if (!isVisitTab(route.routeName)) tellMainScreen(next.routes[next.index].routeName in tabSets);
  else if (onAndroid) nativeBridge.isMainActivity(false);
  if (onAndroid) setBackRules(level, before);
  salesReports.report(() => reportView(route));
}

/** Reports that the salesperson took a picture of the screen. */
export function takeScreen() {
  const crm_page_name = salesApp().visibleRoute()?.routeName;
  asOnPage('all_page', () => click(salesClickIds.AllPage.screenshot, { crm_page_name }));
}
