import { nativeBridge } from './nativeBridge';

/** Where the phone is, in the fields that driver operations send. */
export const devicePosition = () =>
  new Promise<{ lng: number; lat: number }>((resolve, reject) => {
    nativeBridge.getDeviceLocationInfo(json => {
      try {
        const { longitude, latitude } = JSON.parse(json);
        resolve({ lng: longitude, lat: latitude });
      } catch (failure) {
        reject(failure);
      }
    });
  });
