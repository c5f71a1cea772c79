/*
 * Checks the storage functions against the simulator's phone state, which starts empty for each
 * test: plain texts and records, lifetimes under a faked clock, and the limit on saved values when
 * many saves overlap.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { phoneState } from '#dev/simulator/phoneState';
import { getRecord, getText, setRecord, setText, storage } from './storage';

// The list of saved keys lies in the same storage, so it is emptied too.
beforeEach(() => phoneState.update({ storage: {} }));

test('texts stay texts, and records that are missing, empty or unreadable read as none', async () => {
  await setText('flag', 'true');
  expect(await getText('flag')).toBe('true');
  expect(await getText('other')).toBe('');

  await setRecord('user', { userId: 7 });
  expect(await getRecord('user')).toEqual({ userId: 7 });
  // Undefined is written as the text `null`, which reads back as undefined.
  await setRecord('user', undefined);
  await setText('emptied', '');
  await setText('broken', '{"userId":');
  for (const key of ['user', 'emptied', 'broken', 'missing']) expect(await getRecord(key)).toBeUndefined();
});

test('a saved value expires 30 days after its last save, or when it says itself', async () => {
  vi.useFakeTimers();
  const day = 24 * 60 * 60 * 1000;
  await storage.save({ key: 'coupon', data: [1] });
  await storage.save({ key: 'short', data: 0, expires: day });
  expect(await storage.load({ key: 'short' })).toBe(0);
  // Day 29: `coupon` has one day left, `short` ran out after its first.
  vi.advanceTimersByTime(29 * day);
  expect(await storage.load({ key: 'coupon' })).toEqual([1]);
  await expect(storage.load({ key: 'short' })).rejects.toThrow();
  vi.advanceTimersByTime(2 * day);
  await expect(storage.load({ key: 'coupon' })).rejects.toThrow();
  vi.useRealTimers();
});

test('a thousand values are kept, also when they are saved at once', async () => {
  // 1001 keys are one too many, so `k0` goes. Saving `k1` again moves it to the end without adding
  // a key, so nothing else is dropped.
  const saves = Array.from({ length: 1001 }, (_, n) => storage.save({ key: `k${n}`, data: n }));
  await Promise.all([...saves, storage.save({ key: 'k1', data: 'again' }), storage.remove({ key: 'k2' })]);
  await expect(storage.load({ key: 'k0' })).rejects.toThrow();
  await expect(storage.load({ key: 'k2' })).rejects.toThrow();
  expect(await storage.load({ key: 'k1' })).toBe('again');
  expect(await storage.load({ key: 'k1000' })).toBe(1000);
});
