/*
 * Counts how often a failing request goes out when its failure comes at once or late, with fake
 * timers and a replaced network.send.
 */
import { AxiosError } from 'axios';
import { expect, test, vi } from 'vitest';
import { createHttpClient, network } from './http';

test.each([
  ['fails at once, as after the phone was unlocked', 0, false, 2],
  ['fails at once and must not be done twice', 0, true, 1],
  ['gets lost on its way', 3000, false, 1],
])('a request that %s', async (_, takes, once, tries) => {
  vi.useFakeTimers();
  let sent = 0;
  vi.spyOn(network, 'send').mockImplementation(async config => {
    sent += 1;
    await new Promise(resolve => setTimeout(resolve, takes));
    throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);
  });
  // Attached before the timers run, so the rejection finds its handler waiting.
  const answer = expect(createHttpClient().post('http://service/', {}, { once })).rejects.toThrow();
  // Covers the 3000 ms failure as well as the 500 ms pause before a second try.
  await vi.advanceTimersByTimeAsync(10_000);
  await answer;
  expect(sent).toBe(tries);
});
