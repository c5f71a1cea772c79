import { Linking, Platform } from 'react-native';
import { isEmpty, within } from '#/platform/functions';
import { host } from '#/platform/host';
import type { Coordinate } from '#/platform/host/contract';
import { colors } from '#/ui/common/theme/colors';
import { nativeBridge } from './nativeBridge';
import { sessionInfo } from './session';

const LONGEST_WAIT_MS = 15_000;

export interface Point {
  lat: number | string;
  lon: number | string;
}

const noPermission = '手机不允许定位，请确认用户授予定位权限或者手机是否打开定位开关';
const HOW_TO_ALLOW = '定位服务未开启，请进入系统［设置］> [隐私] > [定位服务]中打开开关，并允许使用定位服务';

/** Tells the salesperson why there is no position and, on an iPhone, offers to switch it on. */
export function checkGPS(error: unknown) {
  if (isEmpty(sessionInfo.app.manageModel.open_location)) return;
  const text = error instanceof Error ? error.message : String(error);
  const isForbidden = text === noPermission;
  nativeBridge.alert({
    title: '定位异常',
    msg: isForbidden ? HOW_TO_ALLOW : text,
    buttons: [
      { name: isForbidden ? '立即开启' : '确定', key: 'confirm', textColor: colors.blue },
      { name: '取消', key: 'cancel' },
    ],
    resolve: key => {
      if (key !== 'confirm' || !isForbidden) return;
      if (Platform.OS === 'ios') Linking.openURL('app-settings:').catch(console.log);
      else Linking.openSettings().catch(console.log);
    },
  });
}

/** Where the phone is, with the address there. Rejects when the host can't tell. */
export async function currentPosition() {
  const position = await within(LONGEST_WAIT_MS, host.location.position());
  if (!position) throw new Error('位置未知，持续定位中');
  const { latitude, longitude, address } = position.location;
  return { lat: latitude, lon: longitude, address, describe: position.reGeocode.locationDescribe };
}

/** Has been shown; who waits for the position only tidies up. */
const told = (reason: unknown) => Object.assign(new Error(String(reason)), { logged: true });

/** The same for what can't go on without a position: the salesperson has been told when it rejects. */
export async function positionOrAlert() {
  try {
    return await currentPosition();
  } catch (failure) {
    checkGPS(failure);
    throw told(failure);
  }
}

/** Positions jitter: some ten metres make no difference. */
export const isSamePlace = (one?: Coordinate, other?: Coordinate) =>
  one?.latitude.toFixed(4) === other?.latitude.toFixed(4) &&
  one?.longitude.toFixed(4) === other?.longitude.toFixed(4);
