import type { HostStorage } from '#/platform/host/contract';
import { drivers, type SampleDriver } from '#dev/samples/people';
import { system } from '../phone';
import { phoneState } from '../phoneState';
import { device } from './device';

/** Writes an entry; null removes it. */
export function store(key: string, value: string | null) {
  const { [key]: _, ...others } = phoneState.get().storage;
  phoneState.update({ storage: value === null ? others : { ...others, [key]: value } });
}

export const storage: HostStorage = {
  getItem: async key => phoneState.get().storage[key] ?? null,
  setItem: async (key, value) => store(key, value),
  removeItem: async key => store(key, null),
};

export const signIn = (driver: SampleDriver) => store('userInfo', JSON.stringify(driver));

store(
  'deviceInfo',
  JSON.stringify({
    deviceCode: device.uniqueId,
    versionName: device.appVersion,
    platform: system,
    fingerPrintToken: 'sample-device-token',
  }),
);
signIn(drivers[0]);
