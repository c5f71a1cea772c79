import { expect, test, vi } from 'vitest';
import { host } from '#/platform/host';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { navigatorRegistry } from './navigatorRegistry';
import { devicePosition, listPosition } from './position';

test('looks for a position while its page is open, for 15 s at most', async () => {
  vi.useFakeTimers();
  const ask = vi.spyOn(host, 'getDeviceLocationInfo');
  ask.mockImplementation(answer => void setTimeout(answer, 12_000, '{"longitude":116.4,"latitude":39.9}'));
  const late = devicePosition();
  await vi.advanceTimersByTimeAsync(11_900);
  expect(hostSimulator.state().loading).not.toBeNull();
  await vi.advanceTimersByTimeAsync(100);
  expect(await late).toEqual({ lng: 116.4, lat: 39.9 });

  const routes = [{ key: 'page', routeName: 'ViewPickUpList' }];
  const state = { key: '', index: 0, isTransitioning: false, routes };
  const navigator = { state, push() {}, goBack: () => true, reset() {} };
  navigatorRegistry.addNavigator(navigator, 0);
  const left = expect(devicePosition()).rejects.toThrow('closed');
  navigatorRegistry.deleteNavigator(navigator);
  await vi.advanceTimersByTimeAsync(500);
  await left;
  expect(hostSimulator.state()).toMatchObject({ loading: null, toast: null });

  ask.mockImplementation(() => {});
  const never = expect(devicePosition()).rejects.toThrow('no position');
  await vi.advanceTimersByTimeAsync(15_000);
  await never;
  expect(hostSimulator.state()).toMatchObject({ loading: null, toast: { msg: '定位失败' } });
});

test('a list goes on with the last position when a new one takes long, unless it is some minutes old', async () => {
  vi.useFakeTimers();
  const ask = vi.spyOn(host, 'getDeviceLocationInfo');
  ask.mockImplementationOnce(answer => answer('{"longitude":116.4,"latitude":39.9}'));
  const first = await listPosition(true);
  ask.mockImplementation(() => {});
  expect([await listPosition(false), ask.mock.calls.length]).toEqual([first, 1]);
  const again = listPosition(true);
  await vi.advanceTimersByTimeAsync(1000);
  expect(await again).toEqual(first);
  expect(hostSimulator.state()).toMatchObject({ loading: null, toast: null });

  // Since then, the driver has gone on with the phone locked.
  vi.setSystemTime(Date.now() + 10 * 60_000);
  ask.mockImplementation(answer => answer('{"longitude":116.9,"latitude":39.9}'));
  expect(await listPosition(false)).toEqual({ lng: 116.9, lat: 39.9 });
});
