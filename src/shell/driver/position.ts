import { within } from '#/platform/functions';
import { loading } from './loading';
import { nativeBridge } from './nativeBridge';

const LONGEST_INDICATOR_MS = 10_000;
const LONGEST_WAIT_MS = 30_000;

/**
 * Where the phone is, in the fields that driver operations send. Indoors the host can take seconds to find out;
 * one that never does must not keep the driver from his pages, nor from trying again.
 */
export async function devicePosition() {
  const answer = new Promise<string>(nativeBridge.getDeviceLocationInfo);
  loading.add();
  const early = await within(LONGEST_INDICATOR_MS, answer).finally(loading.remove);
  const json = early ?? (await within(LONGEST_WAIT_MS - LONGEST_INDICATOR_MS, answer));
  if (!json) {
    nativeBridge.showToast('定位失败');
    throw new Error('The host gave no position');
  }
  const { longitude, latitude } = JSON.parse(json);
  return { lng: longitude, lat: latitude };
}
