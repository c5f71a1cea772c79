import { AppState, Image, Platform } from 'react-native';
import { on } from '#/platform/events';
import { getText, setText } from '#/platform/storage';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { loginStatus } from '#/shell/sales/session';
import { userWork } from '#/shell/sales/userWork';
import { shownPeriod } from '../../blocks/advertisement';
import { type FullScreenAdvertisement, startAdvertisementOperations } from './operations';

const LEFT_AT = 'APP_ENTER_BACKGROUND';
const LONG_AWAY_MS = 300_000;
const onAndroid = Platform.OS === 'android';

const { advertise } = callsOf(startAdvertisementOperations);

/** Kept until the advertisement is dismissed, or turns out to have been shown. */
const cached = userWork.heldForUser<FullScreenAdvertisement | undefined>(() => undefined);

/** The advertisement that the gateway has now; none when it can't be asked. */
export async function fetchAdData() {
  const known = cached.get();
  if (known) return known;
  try {
    const advertisement = await advertise({ scene_key: 'relogin' });
    cached.set(advertisement);
    const { is_on, ad_img } = advertisement;
    if (is_on && ad_img) Image.prefetch(ad_img).catch(() => undefined);
    return advertisement;
  } catch {
    // Reported already.
    return undefined;
  }
}

export const period = shownPeriod('ADVERTISE_SHOW_RECORD');

function showAdvertise() {
  nativeBridge.showAdvertise();
  // An iPhone's host opens the page by itself.
  if (onAndroid) nativeBridge.jumpToModule('V-IRE', 'ViewLaunch');
}

const afterwards: (() => void)[] = [];

/** Ends the advertisement; what is handed over runs when it has gone. */
export function dissmissAdvertise(step?: () => void) {
  if (step) afterwards.push(step);
  nativeBridge.dissmissAdvertise();
  cached.set(undefined);
}

export function executeAdvertiseQueue() {
  for (const step of afterwards.splice(0)) step();
}

async function isDue() {
  const leftAt = Number(await getText(LEFT_AT));
  if (!leftAt || Date.now() - leftAt <= LONG_AWAY_MS) return false;
  if (!(await new Promise<boolean>(resolve => loginStatus(resolve)))) return false;
  const advertisement = await fetchAdData();
  const isNew = advertisement?.is_on ? !(await period.isShown(advertisement)) : false;
  // The next time there may be another one.
  if (!isNew) cached.set(undefined);
  return isNew;
}

/** Shows an advertisement to who comes back after a long time. */
export function advertiseConfig() {
  let isAway = onAndroid || AppState.currentState === 'background';

  async function follow(status: string) {
    if (status === 'background') {
      isAway = true;
      await setText(LEFT_AT, String(Date.now()));
    } else if (isAway && status !== 'inactive') {
      isAway = false;
      if (await isDue()) showAdvertise();
    }
  }

  if (onAndroid) on('AppState', ({ status }) => void follow(status).catch(reportFault));
  else AppState.addEventListener('change', status => void follow(status).catch(reportFault));
}
