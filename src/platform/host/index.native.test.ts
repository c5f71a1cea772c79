/*
 * Loads the Android host with `KZHostInterface` as its only native module. Methods found there get
 * their arguments; members without a native method fall back to the answer or failure given to
 * `forward`.
 */
import { expect, test, vi } from 'vitest';

const host = vi.hoisted(() => ({
  post: vi.fn(),
  locationPrivacyStatus: vi.fn((answer: (json: string) => void) => answer('{"result":"2"}')),
}));
vi.mock('react-native', () => ({
  Platform: { OS: 'android' },
  NativeModules: { KZHostInterface: host },
  DeviceEventEmitter: {},
}));
vi.mock('react-native-image-picker', () => ({}));

test('calls go to the native modules; a missing one is logged once and answers nothing', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { host: phone } = await import('./index.native');

  phone.hideTabbar(true);
  expect(host.post).toHaveBeenCalledWith('tabbarHidden', { hidden: true });
  expect(await phone.device.permission('location')).toEqual({ result: '2' });

  // Two reads through one missing method leave one warning: three failed calls below, two entries
  // in the list.
  expect(await phone.storage.getItem('userInfo')).toBeNull();
  expect(await phone.storage.getItem('deviceInfo')).toBeNull();
  await expect(phone.location.position()).rejects.toThrow('未知异常');
  expect(warn.mock.calls).toEqual([
    ['The host has no HostStorage.getItem'],
    ['The host has no HostLocation.position'],
  ]);
});
