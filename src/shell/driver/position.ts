import { isEmpty, within } from '#/platform/functions';
import { loading } from './loading';
import { nativeBridge } from './nativeBridge';

const LONGEST_INDICATOR_MS = 10_000;
const LONGEST_WAIT_MS = 30_000;

/**
 * What the host knows of the phone's place. Indoors it can take seconds to find out; a host that never does must not
 * keep the driver from his pages, nor from trying again.
 */
async function locationInfo(): Promise<Record<string, unknown>> {
  const answer = new Promise<string>(nativeBridge.getDeviceLocationInfo);
  loading.add();
  const early = await within(LONGEST_INDICATOR_MS, answer).finally(loading.remove);
  const json = early ?? (await within(LONGEST_WAIT_MS - LONGEST_INDICATOR_MS, answer));
  if (!json) {
    nativeBridge.showToast('定位失败');
    throw new Error('The host gave no position');
  }
  return JSON.parse(json);
}

const position = ({ longitude, latitude }: Record<string, unknown>) => ({ lng: longitude, lat: latitude });

/** Where the phone is, in the fields that driver operations send. */
export const devicePosition = async () => position(await locationInfo());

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
