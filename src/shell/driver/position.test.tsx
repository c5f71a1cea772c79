import { expect, onTestFinished, test, vi } from 'vitest';
import { host } from '#/platform/host';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { devicePosition } from './position';

test('a position may come late; without one the driver is told so and can go on', async () => {
  vi.useFakeTimers();
  const ask = vi.spyOn(host, 'getDeviceLocationInfo');
  onTestFinished(() => {
    vi.useRealTimers();
    ask.mockRestore();
  });

  ask.mockImplementation(answer => void setTimeout(answer, 15_000, '{"longitude":116.4,"latitude":39.9}'));
  const late = devicePosition();
  await vi.advanceTimersByTimeAsync(10_000);
  expect(hostSimulator.state().loading).toBeNull();
  await vi.advanceTimersByTimeAsync(5000);
  expect(await late).toEqual({ lng: 116.4, lat: 39.9 });

  ask.mockImplementation(() => {});
  const never = expect(devicePosition()).rejects.toThrow('no position');
  await vi.advanceTimersByTimeAsync(30_000);
  await never;
  expect(hostSimulator.state().toast?.msg).toBe('定位失败');
});
