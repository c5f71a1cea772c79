import { Platform } from 'react-native';
import { isEmpty, within } from '#/platform/functions';
import { ANSWER, type NavigationState, type PageParams, type Route } from '#/platform/navigation';
import { getRecord, setRecord } from '#/platform/storage';
import { appComponent, homeRoute } from '#/shell/sales/appComponent';
import { beginWork } from '#/shell/sales/beginWork';
import type { EntryModule } from '#/shell/sales/environment';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { navigatorRegistry } from '#/shell/sales/navigatorRegistry';
import { shellOperations } from '#/shell/sales/operations';
import { routeNames } from '#/shell/sales/routeNames';
import { isAtWork, isLogin, OPEN_PAGES, sessionInfo, whoWorks } from '#/shell/sales/session';
import { loadConfig } from '#/shell/sales/userConfig';
import { openWaterMark } from '#/ui/common/drawing/WaterMark';

const SETTINGS_MS = 3000;

const { passportTicket } = callsOf(shellOperations);

/** The first page of a module, or the pages of an earlier run. */
export interface Start {
  firstRoute: string;
  restored?: Route[];
}

/** Signs in with the ticket that the host hands over, and opens the page that it names. */
async function signInByTicket({ page, autoAuth }: PageParams): Promise<Start | undefined> {
  const ticket = autoAuth?.clientId;
  if (!page || !ticket) return undefined;
  try {
    const answer = await passportTicket({ passport_ticket: ticket });
    sessionInfo.userInfo = answer;
    if (answer.org_role?.length !== 1) return { firstRoute: 'ChooseOrg' };
    await beginWork(answer.org_role[0]);
    return { firstRoute: routeNames.or404(page) };
  } catch {
    nativeBridge.popToParent();
    // What lies below may belong to another user.
    if (!isAtWork()) navigatorRegistry.showLogin();
    return undefined;
  }
}

interface Remembered {
  user: string;
  routes: Route[];
}

/** What is typed into a visit is kept, and it ends well without the page that asked for it. */
const visits = ['ViewVisitHome', 'ViewSignedVisitHome'];

/** Whether another page waits for what this one gives. That is forgotten when the process ends. */
const isAsked = ({ routeName, params = {} }: Route) => ANSWER in params && !visits.includes(routeName);

/** Android may end the process while the salesperson is elsewhere; its host then asks for the pages that were open. */
export function rememberPages({ page }: PageParams, { routes }: NavigationState) {
  if (Platform.OS !== 'android' || page || !isAtWork()) return;
  const end = routes.findIndex(isAsked);
  const alone = end < 0 ? routes : routes.slice(0, end);
  setRecord(OPEN_PAGES, { user: whoWorks(), routes: alone } satisfies Remembered).catch(() => undefined);
}

async function rememberedPages({ isRecovery }: PageParams) {
  if (Platform.OS !== 'android' || !isRecovery) return undefined;
  const remembered = await getRecord<Remembered>(OPEN_PAGES).catch(() => undefined);
  if (remembered?.user !== whoWorks()) return undefined;
  const routes = remembered.routes.filter(({ routeName }) => routeNames.has(routeName));
  return routes.length ? routes : undefined;
}

/** Opens the home tabs of whoever is signed in, in the module made for him, or else the login. */
async function openHome(module: EntryModule, params: PageParams): Promise<Start | undefined> {
  if (await isLogin()) await loadConfig();
  if (appComponent() !== module) {
    nativeBridge.reStartApp(appComponent());
    return undefined;
  }
  // The session may have run out meanwhile.
  if (!(await isLogin())) return { firstRoute: 'ViewLogin' };
  openWaterMark();
  return { firstRoute: homeRoute(), restored: await rememberedPages(params) };
}

/** What a module begins with; nothing when another module takes its place or the host's screen comes back. */
export async function chooseStart(module: EntryModule, params: PageParams): Promise<Start | undefined> {
  if (params.autoAuth) return signInByTicket(params);
  if (isEmpty(params.page)) return openHome(module, params);
  // The first request carries the stored session. On a bad network the page comes without its settings. Those may wait
  // until a face is registered.
  if ((await isLogin()) && params.page !== 'ViewFaceView') await within(SETTINGS_MS, loadConfig());
  return { firstRoute: routeNames.or404(params.page) };
}
