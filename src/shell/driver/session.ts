import { emit, isReloadNotice, on } from '#/platform/events';
import { isEmpty } from '#/platform/functions';
import { shared } from '#/platform/shared';
import { getRecord } from '#/platform/storage';
import { wantsLogin } from '#/shell/common/userWork';
import { nativeBridge } from './nativeBridge';
import { navigatorRegistry } from './navigatorRegistry';
import { userWork } from './userWork';

/** The signed-in driver, as the host stores him; whatever else it stores travels with every request. */
export interface UserInfo {
  userId: string | number;
  userNo: string;
  cityId: string | number;
  phone: string;
  clientId: string;
  userName: string;
  /** The text of a JSON list of role codes. */
  roleId: string;
  hasUnSignedContract?: number;
  hasCertificate?: number;
  [field: string]: unknown;
}

export interface DeviceInfo {
  deviceCode: string;
  versionName: string;
  platform: string;
  fingerPrintToken: string;
  [field: string]: unknown;
}

const holder: { manageModel: object; userInfo?: UserInfo; deviceInfo?: DeviceInfo } = { manageModel: {} };
let signIns = 0;

export const sessionInfo = {
  get userInfo() {
    return holder.userInfo;
  },
  get deviceInfo() {
    return holder.deviceInfo;
  },
  /** How often somebody has signed in since the app started: what an earlier session sent may be answered late. */
  get signIns() {
    return signIns;
  },
  get app() {
    return holder;
  },
};

/** Tells whether the driver whose pages are open has signed in again. */
async function readUser() {
  const stored = await getRecord<UserInfo>('userInfo');
  const isNew = stored?.clientId !== holder.userInfo?.clientId || (stored !== undefined && wantsLogin());
  holder.userInfo = stored;
  // The host may only have stored new fields.
  if (!isNew) return false;
  signIns += 1;
  return !userWork.handOver(stored?.userNo) && stored !== undefined;
}

async function readDevice() {
  holder.deviceInfo = await getRecord<DeviceInfo>('deviceInfo');
  const device = holder.deviceInfo;
  shared.tracer?.updateParam({ tid: isEmpty(device) ? '' : device.fingerPrintToken });
}

// A read that fails leaves the record as it was; whoever needs it asks again.
const readAll = () => Promise.all([readDevice().catch(() => undefined), readUser().catch(() => undefined)]);

let reading = readAll();

/** The signed-in driver's record. Right after a new sign-in it waits for both records, so that no old one is sent. */
export async function loginInfo() {
  await reading;
  if (!holder.userInfo) await readUser();
  return holder.userInfo;
}

async function takeRecords() {
  reading = readAll();
  const [, isBack] = await reading;
  // Another driver's pages are drawn anew; the same one's ask again for what they were refused.
  if (isBack) emit('SIGNED_IN');
}

on('CRM_BIRDGE_EVENT', ({ name }) => {
  if (isReloadNotice(name)) takeRecords();
  const route = navigatorRegistry.visibleRoute();
  if (name === 'NATIVE_SCREEN_SHOTS' && route) nativeBridge.tellNativeWhichOnePageWithInfo(route);
});
