import type { HostStorage } from '#/platform/host/contract';
import { drivers, type SampleDriver } from '#dev/samples/people';
import { loginAnswer, type SampleSalesperson, salespeople } from '#dev/samples/salespeople';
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

let sessions = 0;
/** Each sign-in is a session of its own. */
export const signIn = (driver: SampleDriver) =>
  store('userInfo', JSON.stringify({ ...driver, clientId: `${driver.clientId}.${++sessions}` }));

/** Signs a salesperson in, in one of his positions. */
export function signInSales(person: SampleSalesperson, position = person.positions[0]) {
  store('user', JSON.stringify(loginAnswer(person)));
  store('roleInfo', JSON.stringify(position));
}

/** Signs in whom the address of the phone names, by his number or that of his position; "none" signs out. */
export function signInByNumber(number: string | null) {
  const driver = drivers.find(({ userNo }) => userNo === number);
  const worker = salespeople
    .flatMap(person => person.positions.map(position => ({ person, position })))
    .find(({ person, position }) =>
      [person.sales_id, position.position_id].map(String).includes(number ?? ''),
    );
  if (driver) signIn(driver);
  if (worker) signInSales(worker.person, worker.position);
  if (number === 'none') for (const key of ['userInfo', 'user', 'roleInfo']) store(key, null);
}

store(
  'deviceInfo',
  JSON.stringify({
    deviceCode: device.uniqueId,
    versionName: device.appVersion,
    platform: system,
    fingerPrintToken: 'sample-device-token',
  }),
);
// The merchant pages' guides for newcomers would take every tap.
store('newDetailGuideStatus', '1');
store('maskKey', 'true');
signIn(drivers[0]);
signInSales(salespeople[0]);
