/*
 * Checks how TracerStorage expires values, queues changes and numbers events, against simulated
 * phone storage that is emptied before each test and a clock that the tests set themselves.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { phoneState } from '#dev/simulator/phoneState';
import { TracerStorage } from './storage';

const day = 24 * 60 * 60 * 1000;

beforeEach(() => {
  phoneState.update({ storage: {} });
  // Noon leaves room to move the clock by a second without changing the day.
  vi.useFakeTimers({ now: new Date(2024, 4, 6, 12) });
  return () => void vi.useRealTimers();
});

test('a value is kept for seven days', async () => {
  const storage = new TracerStorage();
  await storage.save('key', [1]);
  vi.setSystemTime(Date.now() + 6 * day);
  expect(await storage.load('key')).toEqual([1]);
  // Now eight days after the save, because loading on the sixth day did not renew the stored time.
  vi.setSystemTime(Date.now() + 2 * day);
  expect(await storage.load('key')).toBe(false);
  expect(phoneState.get().storage).toEqual({});
});

test('changes made at once do not overwrite each other', async () => {
  const storage = new TracerStorage();
  const add = (spm: string) => storage.change('key', events => [...events, { spm }]);
  await Promise.all([add('1'), add('2'), add('3')]);
  expect(await storage.load('key')).toEqual([{ spm: '1' }, { spm: '2' }, { spm: '3' }]);
});

test('events are numbered by the day, also across restarts', async () => {
  const first = new TracerStorage();
  const start = Math.floor(Date.now() / 1000);
  const ids = await Promise.all([first.getSeqId(), first.getSeqId()]);
  vi.setSystemTime(Date.now() + 1000);
  // A new instance has no sequence in memory, so it continues from the stored one.
  ids.push(await new TracerStorage().getSeqId());
  expect(ids).toEqual([`${start}1`, `${start}2`, `${start}3`]);

  vi.setSystemTime(Date.now() + day);
  // On the next day the number restarts at 1, behind that day's own first second.
  expect(await first.getSeqId()).toBe(`${start + 1 + 24 * 60 * 60}1`);
});
