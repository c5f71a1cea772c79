import { Platform } from 'react-native';
import { isEmpty, within } from '#/platform/functions';
import type { NavigationState, PageParams, Route } from '#/platform/navigation';
import { getRecord, setRecord } from '#/platform/storage';
import { appComponent, homeRoute } from '#/shell/sales/appComponent';
import type { EntryModule } from '#/shell/sales/environment';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { shellOperations } from '#/shell/sales/operations';
import { routeNames } from '#/shell/sales/routeNames';
import { isLogin, sessionInfo } from '#/shell/sales/session';
import { syncConfig } from '#/shell/sales/userConfig';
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
    const answer = await passportTicket(
      { passport_ticket: ticket },
      { errorAlertConfirmCb: nativeBridge.popToParent },
    );
    sessionInfo.userInfo = answer;
    if (answer.org_role?.length !== 1) return { firstRoute: 'ChooseOrg' };
    [sessionInfo.roleInfo] = answer.org_role;
    await syncConfig();
    return { firstRoute: routeNames.or404(page) };
  } catch {
    nativeBridge.popToParent();
    return undefined;
  }
}

const PERSISTENCE_KEY = 'persistenceKey';

/** Android may end the process while the salesperson is elsewhere; its host then asks for the pages that were open. */
export function rememberPages({ page }: PageParams, state: NavigationState) {
  if (Platform.OS === 'android' && !page) setRecord(PERSISTENCE_KEY, state).catch(() => undefined);
}

async function rememberedPages({ isRecovery }: PageParams) {
  if (Platform.OS !== 'android' || !isRecovery) return undefined;
  const state = await getRecord<NavigationState>(PERSISTENCE_KEY).catch(() => undefined);
  const routes = state?.routes?.filter(({ routeName }) => routeNames.has(routeName));
  return routes?.length ? routes : undefined;
}

/** What the gateway has set for the salesperson decides what his pages offer. */
async function loadSettings() {
  if (Object.keys(sessionInfo.app.manageModel).length > 0) return;
  try {
    await syncConfig({}, { showLoading: false });
    openWaterMark();
  } catch (failure) {
    console.log(failure);
  }
}

/** Opens the home tabs of whoever is signed in, in the module made for him, or else the login. */
async function openHome(module: EntryModule, params: PageParams): Promise<Start | undefined> {
  if (await isLogin()) await loadSettings();
  if (appComponent() !== module) {
    nativeBridge.reStartApp(appComponent());
    return undefined;
  }
  // The session may have run out meanwhile.
  if (!(await isLogin())) return { firstRoute: 'ViewLogin' };
  return { firstRoute: homeRoute(), restored: await rememberedPages(params) };
}

/** What a module begins with; nothing when another module takes its place or the host's screen comes back. */
export async function chooseStart(module: EntryModule, params: PageParams): Promise<Start | undefined> {
  if (params.autoAuth) return signInByTicket(params);
  if (isEmpty(params.page)) return openHome(module, params);
  // The first request carries the stored session. On a bad network the page comes without its settings.
  if (await isLogin()) await within(SETTINGS_MS, loadSettings());
  return { firstRoute: routeNames.or404(params.page) };
}
