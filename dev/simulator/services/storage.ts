import type { HostStorage } from '#/platform/host/contract';
import { drivers, type SampleDriver } from '#dev/samples/people';
import { system } from '../phone';
import { phoneState } from '../state';

export function store(key: string, value: string | null) {
  const { [key]: _, ...rest } = phoneState.current.storage;
  phoneState.update({ storage: value === null ? rest : { ...rest, [key]: value } });
}

export const storage: HostStorage = {
  getItem: async key => phoneState.current.storage[key] ?? null,
  setItem: async (key, value) => store(key, value),
  removeItem: async key => store(key, null),
};

/** Stores the records of a signed-in driver. */
export function signIn(driver: SampleDriver) {
  store('userInfo', JSON.stringify(driver));
  store(
    'deviceInfo',
    JSON.stringify({
      deviceCode: 'sample-device-1',
      versionName: '5.2.0',
      platform: system,
      fingerPrintToken: 'sample-device-token',
    }),
  );
}

signIn(drivers[0]);
