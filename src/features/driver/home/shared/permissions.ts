import { Platform } from 'react-native';
import { nativeBridge } from '#/shell/driver/nativeBridge';

const { locationPrivacyStatus, locationPrivacyReuqest, cameraPrivacyStatus, cameraPrivacyReuqest } =
  nativeBridge;

const needPlace = ['JRQD', 'QJFC'];
const needPlaceAndCamera = ['VUZI', 'HHZX', 'PSRWX'];

async function granted(status: typeof locationPrivacyStatus, request: () => void) {
  const { result } = JSON.parse(await new Promise<string>(status));
  if (result === '0' || result === '2') request();
  return result === '1';
}

const mayUsePlace = () => granted(locationPrivacyStatus, locationPrivacyReuqest);
export const mayUseCamera = () => granted(cameraPrivacyStatus, cameraPrivacyReuqest);

/** Whether a tile may open. What it lacks is asked for; the driver then presses again. */
export async function mayOpen(moduleCode = '') {
  const camera = needPlaceAndCamera.includes(moduleCode);
  if (!camera && !needPlace.includes(moduleCode)) return true;
  const place = await mayUsePlace();
  return camera && Platform.OS === 'android' ? (await mayUseCamera()) && place : place;
}
