import { loading } from './loading';
import { nativeBridge } from './nativeBridge';

const LONGEST_INDICATOR_MS = 10_000;

/** Where the phone is, in the fields that driver operations send. Indoors the host can take seconds to find out. */
export async function devicePosition() {
  const answer = new Promise<string>(nativeBridge.getDeviceLocationInfo);
  loading.add();
  try {
    // A host that never answers must not keep the driver from his pages.
    await Promise.race([answer, new Promise(resolve => setTimeout(resolve, LONGEST_INDICATOR_MS))]);
  } finally {
    loading.remove();
  }
  const { longitude, latitude } = JSON.parse(await answer);
  return { lng: longitude, lat: latitude };
}
