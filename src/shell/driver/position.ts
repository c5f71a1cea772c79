import { isEmpty, within } from '#/platform/functions';
import type { PageParams } from '#/platform/navigation';
import { loading } from '#/shell/common/loading';
import { isKnownPlace, waitForPlace } from '#/shell/common/phoneAndMap';
import { nativeBridge } from './nativeBridge';
import { navigatorRegistry } from './navigatorRegistry';
import { userWork } from './userWork';

const LONGEST_WAIT_MS = 15_000;
const LOOK_MS = 500;

interface Info {
  longitude?: number;
  latitude?: number;
  [sign: string]: unknown;
}

/** Where the phone is, in the fields that driver operations send. */
export interface Position {
  lng?: number;
  lat?: number;
}

/** What most operations on the way want: what their page was opened with, and where the driver is. */
export type LocatedRequest = PageParams & Position;

const last = userWork.heldForSignIn<{ info: Info; at: number } | undefined>(() => undefined);

/** Nothing when the host can't tell. */
async function askHost(): Promise<Info | undefined> {
  const json = await new Promise<string>(nativeBridge.getDeviceLocationInfo);
  if (!json) return undefined;
  const info = JSON.parse(json);
  last.set({ info, at: Date.now() });
  return info;
}

/** The driver knows why it ends, and it is no fault in the code. */
const ended = (reason: string) => Object.assign(new Error(reason), { logged: true });

/**
 * What the host knows of the phone's place. Indoors it can take seconds to find out. The driver sees that it is looked
 * for; when it takes too long he can try again, and nothing goes on for a page that has closed meanwhile.
 */
async function locationInfo(): Promise<Info> {
  const page = navigatorRegistry.visibleRoute()?.key;
  const answer = askHost();
  loading.add();
  try {
    for (let waited = 0; waited < LONGEST_WAIT_MS; waited += LOOK_MS) {
      const info = await within(LOOK_MS, answer);
      if (page && !navigatorRegistry.isOpen(page))
        throw ended('The page that asked for the position has closed');
      if (info) return info;
    }
  } finally {
    loading.remove();
  }
  nativeBridge.showToast('定位失败');
  throw ended('The host gave no position');
}

const coordinateOf = ({ latitude, longitude }: Info = {}) =>
  latitude === undefined || longitude === undefined ? undefined : { latitude, longitude };

const position = ({ longitude, latitude }: Info): Position => ({ lng: longitude, lat: latitude });

/** Asks the host where the phone is. */
export const devicePosition = async () => position(await locationInfo());

/**
 * The same for a list: it goes on with the last position, and asks for a new one when the driver opens it or pulls it down, or
 * when that is some minutes old.
 */
export async function listPosition(isAsked: boolean) {
  const known = last.get();
  if (!known) return devicePosition();
  if (isAsked || !isKnownPlace(known.at))
    await waitForPlace(coordinateOf(known.info), askHost().then(coordinateOf));
  return position(last.get()?.info ?? {});
}

/** The place that the driver has picked by hand, as the host's JSON text. One that it never tells is none. */
export const manualPosition = () =>
  within(LONGEST_WAIT_MS, new Promise<string>(nativeBridge.getManualLocation));

/** What is sent where the host has found no sign of a faked position. */
const unsuspicious = {
  mockGpsStrategy: -1,
  mockGpsProbability: -1,
  realMockDis: -1,
  realLng: '-1',
  realLat: '-1',
  realLocCoorType: '-1',
  realLocTime: '-1',
  realLocType: -1,
};

/** The position with what the host found out about its truth. */
export async function verifiedPosition() {
  const info = await locationInfo();
  const signs = Object.entries(unsuspicious).map(([name, none]) => [
    name,
    isEmpty(info[name]) ? none : info[name],
  ]);
  return { ...position(info), ...Object.fromEntries(signs) };
}
