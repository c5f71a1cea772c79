/*
 * Checks that a single answered request moves `serviceTime` to the clock in the answer's `Date`
 * header.
 */
import { expect, test, vi } from 'vitest';
import { createHttpClient, network } from './http';
import { serviceTime } from './serviceClock';

test('services tell the time to a phone whose clock is wrong', async () => {
  const date = new Date(Date.now() + 7_200_000).toUTCString();
  vi.spyOn(network, 'send').mockImplementation(async config => ({
    config,
    data: {},
    status: 200,
    statusText: 'OK',
    headers: { date },
  }));
  await createHttpClient().post('http://service/');
  // The second allowed here covers the time passing since the answer came.
  expect(Math.abs(serviceTime() - Date.parse(date))).toBeLessThan(1000);
});
