import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { on } from '#/platform/events';
import { host } from '#/platform/host';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { positionOrAlert, roughPosition } from './position';
import { sessionInfo } from './session';
import { userWork } from './userWork';

const NO_NETWORK = '因为网络原因导致系统定位失败';

let begin = Date.now();

beforeEach(() => {
  // What the test before has told of the phone's way is long past.
  begin += 3_600_000;
  vi.useFakeTimers({ now: begin });
  userWork.handOver();
  onTestFinished(() => void userWork.handOver());
});

test('what works without a position waits a second for it, and goes on with the last one', async () => {
  hostSimulator.set('positionDelay', 6);
  const first = roughPosition();
  await vi.advanceTimersByTimeAsync(1000);
  expect(await first).toEqual({});
  const moved = vi.fn();
  onTestFinished(on('PLACE_CHANGED', moved));
  await vi.advanceTimersByTimeAsync(5000);
  const found = await roughPosition(false);
  expect(found.lat).toBeGreaterThan(0);
  expect(moved).toHaveBeenCalledOnce();
  await vi.advanceTimersByTimeAsync(2000);

  hostSimulator.set('positionFailure', NO_NETWORK);
  const ask = vi.spyOn(host.location, 'position');
  const later = [roughPosition(), roughPosition(false)];
  await vi.advanceTimersByTimeAsync(6000);
  expect(await Promise.all(later)).toEqual([found, found]);
  expect(ask).toHaveBeenCalledOnce();
  expect(hostSimulator.state()).toMatchObject({ loading: null, dialogs: [] });
});

test('what shows follows a phone that is found late, but not one on the road again and again', async () => {
  hostSimulator.set('positionDelay', 3);
  const moved = vi.fn();
  onTestFinished(on('PLACE_CHANGED', moved));
  const counts: number[] = [];
  for (const latitude of [30.1, 30.2, 30.3]) {
    hostSimulator.setPosition({ latitude, longitude: 120 });
    roughPosition();
    await vi.advanceTimersByTimeAsync(latitude === 30.2 ? 60_000 : 5000);
    counts.push(moved.mock.calls.length);
  }
  expect(counts).toEqual([1, 1, 2]);
});

test('what needs a position shows that it is looked for, and why there is none', async () => {
  hostSimulator.set('positionDelay', 3);
  hostSimulator.set('positionFailure', NO_NETWORK);
  const attempt = async () => {
    const refused = expect(positionOrAlert()).rejects.toMatchObject({ logged: true });
    await vi.advanceTimersByTimeAsync(2900);
    expect(hostSimulator.state().loading).not.toBeNull();
    await vi.advanceTimersByTimeAsync(100);
    await refused;
    return hostSimulator.state();
  };
  const { loading, dialogs } = await attempt();
  expect([loading, dialogs[0].msgDict?.msg]).toEqual([null, NO_NETWORK]);

  // Where the gateway has switched these notices off, he still hears that it failed.
  sessionInfo.app.manageModel = { open_location: 0 };
  expect(await attempt()).toMatchObject({ toast: { msg: '定位失败' } });
});
