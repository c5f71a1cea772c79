import { Linking, Platform } from 'react-native';
import { loading } from '#/shell/common/loading';
import { isKnownPlace, phonePosition, waitForPlace } from '#/shell/common/phoneAndMap';
import { colors } from '#/ui/common/theme/colors';
import { nativeBridge } from './nativeBridge';
import { sessionInfo } from './session';
import { userWork } from './userWork';

/** A place that was found so lately isn't looked for again. */
const FRESH_MS = 1000;

export interface Point {
  lat: number | string;
  lon: number | string;
}

const noPermission = '手机不允许定位，请确认用户授予定位权限或者手机是否打开定位开关';
const howToAllow = () => {
  const place = Platform.OS === 'ios' ? '> [隐私] > [定位服务]' : '';
  return `定位服务未开启，请进入系统［设置］${place}中打开开关，并允许使用定位服务`;
};

/** Whether the gateway has switched the notices about positions off. Nobody knows before the settings are here. */
const isSilenced = () => {
  const { manageModel } = sessionInfo.app;
  return Object.keys(manageModel).length > 0 && !manageModel.open_location;
};

/** Tells the salesperson why there is no position, and takes him to the settings where that helps. */
export async function checkGPS(error: unknown) {
  if (isSilenced()) return;
  const text = error instanceof Error ? error.message : String(error);
  const isForbidden = text === noPermission;
  const key = await nativeBridge.alert({
    title: '定位异常',
    msg: isForbidden ? howToAllow() : text,
    buttons: [
      { name: isForbidden ? '立即开启' : '确定', key: 'confirm', textColor: colors.blue },
      { name: '取消', key: 'cancel' },
    ],
  });
  if (key !== 'confirm' || !isForbidden) return;
  if (Platform.OS === 'ios') Linking.openURL('app-settings:').catch(console.log);
  else Linking.openSettings().catch(console.log);
}

async function find() {
  const position = await phonePosition();
  if (!position) throw new Error('位置未知，持续定位中');
  const { latitude, longitude, address } = position.location;
  // Without a network, phones know where they are without words for the place.
  const describe = position.reGeocode?.locationDescribe || address || '已定位';
  return { lat: latitude, lon: longitude, address, describe };
}

export type Position = Awaited<ReturnType<typeof find>>;

const last = userWork.heldForSignIn<{ position: Position; at: number } | undefined>(() => undefined);
/** A search that the phone never ends must not hold up who signs in next. */
const search = userWork.heldForSignIn<Promise<Position> | undefined>(() => undefined);

const coordinateOf = (position?: Position) => position && { latitude: position.lat, longitude: position.lon };

/** Where the phone was when it was last found: nothing when it never was. */
export const lastPosition = () => last.get()?.position;

/** Where the phone is now, with the address there. Rejects when the host can't tell. */
export function currentPosition() {
  const underWay = search.get();
  if (underWay) return underWay;
  const begun = find()
    .then(found => {
      last.set({ position: found, at: Date.now() });
      return found;
    })
    .finally(() => {
      if (search.get() === begun) search.set(undefined);
    });
  search.set(begun);
  return begun;
}

/** A place that is a few minutes old at most. */
export async function recentPosition() {
  const { position, at = 0 } = last.get() ?? {};
  return position && isKnownPlace(at) ? position : currentPosition();
}

/**
 * Where the phone is, for what also works without: it gets a second to find out. Then the last known place counts, or
 * none when there was none, and what shows is loaded again should the phone turn out to be elsewhere. Lists that nobody has
 * opened or pulled down go on with a place that is a few minutes old.
 */
export async function roughPosition(isAsked = true): Promise<Partial<Position>> {
  const foundAt = last.get()?.at ?? 0;
  const isFresh = isAsked ? Date.now() - foundAt < FRESH_MS : isKnownPlace(foundAt);
  if (!isFresh) {
    const search = currentPosition().then(coordinateOf, () => undefined);
    await waitForPlace(coordinateOf(lastPosition()), search);
  }
  return lastPosition() ?? {};
}

/** Has been shown; who waits for the position only tidies up. */
const told = (reason: unknown) => Object.assign(new Error(String(reason)), { logged: true });

/**
 * The same as `currentPosition` for what can't go on without it: an indicator shows while the phone is looked for, and
 * the salesperson has been told when this rejects.
 */
export async function positionOrAlert() {
  try {
    return await loading.during(currentPosition());
  } catch (failure) {
    if (isSilenced()) nativeBridge.showToast('定位失败');
    else checkGPS(failure);
    throw told(failure);
  }
}
